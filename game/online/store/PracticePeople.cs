using System.Globalization;

namespace Orvane;

/// <summary>The made-up people who stand in for friends. One of them is the player while logged in.</summary>
public sealed class PracticePeople
{
    const string File = "friends.json";
    const int FirstNumber = 11;

    readonly Lazy<List<PracticePerson>> all = new(Read);

    /// <summary>The id of the person whom the player has chosen to be.</summary>
    public LocalSaveString Chosen { get; } = new("PracticeFriends.Chosen");

    public IReadOnlyList<PracticePerson> All => all.Value;

    /// <summary>Knows the levels that they play as well.</summary>
    public Func<int, LocationData?> FindLevel { get; set; } = static _ => null;

    public PracticePerson? Find(string id) => All.FirstOrDefault(person => person.Id == id);

    /// <summary>The friends among those with these ids.</summary>
    public IEnumerable<PracticePerson> Friends(IEnumerable<string> ids) => ids.Where(id => id != Chosen.Value).Select(Find).OfType<PracticePerson>();

    static List<PracticePerson> Read()
    {
        if (BuildConfig.Instance["services", "friends"] != "on") return [];
        var device = (uint)StringUtil.Md5SumInt(OrvaneMain.Instance.DataSave.DeviceIFA.Value);
        var people = (List<object?>)Json.ParseObject(Host.One<Content>().Text(File))!["people"]!;
        return [.. people.Cast<Dictionary<string, object?>>().Select((person, index) =>
        {
            var skill = (List<object?>)person["skill"]!;
            return new PracticePerson(
                string.Create(CultureInfo.InvariantCulture,
                    $"{FirstNumber + index}{device:D10}"), person.Get<string>("who"), person.Get<double>("pace"), person.Get<int>("ahead"),
                Json.Convert<double>(skill[0]), Json.Convert<double>(skill[1]));
        })];
    }
}
