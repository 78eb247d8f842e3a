using Loc.Bot;
using Loc.Core.History;

namespace Tests;

public class LeftLevelTests
{
    [Theory]
    [InlineData(5)]
    [InlineData(30)]
    [InlineData(60)]
    public void A_level_that_is_left_in_the_middle_of_a_move_stops_at_once(int steps)
    {
        using var board = PlayedBoard.From("""
            g+J r+K b*  y
            r   r   g+J r
            g+J b   r*  b
            """, refill: true);
        board.Level.Queue.Add(new SwipeCommand(new(2, 0), new(0, 1)), StepQueuePriority.Automatch);
        board.Test.Steps(steps);
        Assert.True(board.Level.Queue.IsQueueBusy());
        board.Level.Destroy();
        board.Test.Seconds(2);
        Assert.Null(board.Test.Host.Scene.Find<Element>());
    }

    /// <summary>Work may well break where there is no board any more, but never on the new one.</summary>
    [Fact]
    public void What_outlives_its_level_never_touches_the_next()
    {
        using var test = new TestHost { ExpectsExceptions = true };
        var left = Build();
        var (piece, hint) = (left.Grid[new(0, 0)]!, left.Core.FindHint()!);
        ICommand[] commands =
        [
            new SwipeCommand(hint.CorrectElement.Point,
                hint.WrongElement.Point - hint.CorrectElement.Point), new AreaExplosionCommand(new(1, 1), 0, 1, 1),
            new DirectedExplosionCommand(new(1, 1), new(1, 0), 0), new AddBombsCommand([new(null, ElementType.AreaBomb, 0)],
                false), new AutoMatchCommand(null),
            new UnlockSpawnedBombs(), new GravityCommand(), new FinalizeCommand(), new CheckShuffleCommand(), new CheckCompletion(),
        ];
        var next = Build();
        var (board, played) = (next.Save().Grid, 0);
        next.Grid.OnCellChanged += _ => played++;
        next.OnChangeState += _ => played++;
        next.Model.Score.Data.UpdateEvent += _ => played++;

        Action[] others =
        [
            () => piece.Armor!.Hit(ElementType.FlyBomb, HitType.Dirrect), () => left.Grid.AreaHit(new(2, 2), ElementType.FlyBomb),
            () => left.EventBus.StartCycle(true), left.EventBus.EndCycle, left.CompletedMode, left.Win,
        ];
        foreach (var work in commands.Select(command => (Action)(() => Run(command))).Concat(others)) test.Host.Try(work);
        test.Seconds(1);
        Assert.Equal((0, false, LocState.Play), (played, next.Queue.IsQueueBusy(), next.State));
        Assert.Equal(board, next.Save().Grid);
        Assert.Equal((0, 0), (next.Model.Progress.TurnsSpent.Value, next.Model.Progress.Cycles.Value));

        void Run(ICommand command)
        {
            using var steps = command.Execute();
            for (var i = 0; i < 60 && steps.MoveNext(); i++) test.Steps();
        }

        static Location Build()
        {
            var config = new LevelConfigData();
            config.SetSize(6, 6);
            config.Goals.Tasks.Add(new() { Count = 9 });
            return LevelStart.Build(config, simulation: true)!;
        }
    }
}
