using Engine;
using Orvane;
using Tests.Shell;

namespace Tests.Online;

/// <summary>
/// A player wins, earns, pays and gets gifts, while requests and replies are lost and the game ends at any moment. However it goes,
/// all that belongs to the player is there once, here and on the server.
/// </summary>
public class RandomOrderTests
{
    const int Price = 100, Actions = 40;

    /// <summary>ORDERS says how many are tried; each is a player of its own.</summary>
    static readonly int Orders = int.Parse(Environment.GetEnvironmentVariable("ORDERS") ?? "10");

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Nothing_is_lost_or_given_twice(bool isReal)
    {
        for (var seed = 0; seed < Orders; seed++)
        {
            using var order = new Order(isReal, seed);
            for (var i = 0; i < Actions; i++) order.Act();
            order.End();
        }
    }

    sealed class Order : IDisposable
    {
        readonly TestServer server;
        readonly Random random;
        readonly int seed;
        readonly Dictionary<int, (int Score, int Stars)> results = [];
        GameRun run;
        int earned = CloudDiamondsManager.StartDiamondCount, gifts;

        public Order(bool isReal, int seed)
        {
            (server, random, this.seed) = (new(isReal), new(seed), seed);
            run = server.Play();
        }

        static OrvaneMain Cloud => OrvaneMain.Instance;
        static int Hammers => App.Models.User.GetBoosterData(BoosterType.HummerBooster)!.Count.Value;

        public void Act()
        {
            switch (random.Next(12))
            {
                case 0 or 1 or 2:
                    Win(results.Count + 1);
                    break;
                case 3 when results.Count > 0:
                    Win(random.Next(results.Count) + 1);
                    break;
                case 4:
                    Earn(random.Next(1, 200), Cloud.AddDiamondsToUser);
                    break;
                case 5:
                    Earn(random.Next(1, 200), Cloud.AddRealDiamondsToUser);
                    break;
                case 6 or 7:
                    Cloud.UseDiamonds(Price, static result =>
                    {
                        if (result == UseDiamondsCallbackResult.Success) App.Models.User.GetBoosterData(BoosterType.HummerBooster)!.AddBooster(1);
                    });
                    break;
                case 8:
                    server.Way.Loss = random.Next(4) * 25;
                    break;
                case 9:
                    Restart(random.Next(60));
                    break;
                case 10 when Cloud.PlayerId.Length > 0 && server.Player(run).ExtraBoosters.Length == 0:
                    earned += ++gifts;
                    server.Ask(run,
                        (way, success, error) => way.Put("Player", Cloud.PlayerId, new() { ["extraBoosters"] = $"[0:{gifts}][1:1]" }, success, error));
                    break;
                default:
                    TakeGift();
                    run.Test.Steps(random.Next(30));
                    break;
            }
        }

        /// <summary>The network is back, and the player comes once more.</summary>
        public void End()
        {
            Restart(0);
            // Each gift has two things, and each of them a dialog.
            for (var i = 0; i < 2 * gifts + 3; i++)
            {
                server.Settle(run);
                TakeGift();
                run.Test.Seconds(1);
            }
            Cloud.StartSync(false);
            server.Settle(run);
            var row = server.Player(run);
            var bought = Hammers - AppConfig.GetBoosterDefaultCount(BoosterType.HummerBooster) - gifts;
            Check(earned, Cloud.DiamondCount + Price * bought, "diamonds and what was bought for them");
            Check(Cloud.DiamondsManager.Balance, new DiamondBalance(row.Diamonds, row.RealDiamonds), "diamonds on the server");
            Check((results.Count, results.Count, ""), (App.Models.MapProgressManager.MaxDoneLevel, row.MaxDoneLevel, row.ExtraBoosters),
                "levels and gifts");
            List<LevelsData>? rows = null;
            Cloud.Requests.GetAllCloudScoresByPlayerId(null, found => rows = found);
            server.Settle(run);
            foreach (var (level, best) in results)
            {
                Check(best, (App.SaveData.GetScoreCount(level), App.SaveData.GetStarsCount(level)), $"result of level {level}");
                Check(best, rows!.Where(row => row.LevelNum == level).Select(static row => (row.Scores, row.Stars)).SingleOrDefault(),
                    $"result of level {level} on the server");
            }
        }

        public void Dispose()
        {
            run.Dispose();
            server.Dispose();
        }

        void Check<T>(T expected, T actual, string what) =>
            Assert.True(Equals(expected, actual), $"Order {seed}, {what}: {expected} became {actual}.");

        void Earn(int count, Action<int> add)
        {
            earned += count;
            add(count);
        }

        void Win(int level)
        {
            var (score, stars) = (random.Next(1, 9000), random.Next(1, 4));
            if (results.TryGetValue(level, out var old)) (score, stars) = (Math.Max(score, old.Score), Math.Max(stars, old.Stars));
            results[level] = (score, stars);
            App.SaveData.SetResults([(level, score, stars)]);
            App.Models.MapProgressManager.MaxDoneLevel = results.Count;
            Cloud.SetLevelProgressMaxDone(results.Count);
            Cloud.StartSync(false);
            App.Controllers.Scores.SyncLevel(level);
        }

        void Restart(int loss)
        {
            run.Dispose();
            run = server.Play(loss);
        }

        /// <summary>A question of the game may stand before it.</summary>
        static void TakeGift() => UIManager.DialogManager.TopDialog?.Close();
    }
}
