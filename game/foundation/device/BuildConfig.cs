using System.Xml.Linq;

namespace Core;

/// <summary>The game's version, and the settings that it was shipped with.</summary>
public sealed class BuildConfig(XElement? settings)
{
    const string File = "settings.xml";

    public BuildConfig() : this(Host.One<Content>().Xml(File)) { }

    public static BuildConfig Instance => Host.One<BuildConfig>();

    /// <summary>Without the keys the player's files would be taken for damaged ones.</summary>
    public bool HasFileKeys => this["files", "events"].Length > 0 && this["files", "pot"].Length > 0;

    /// <summary>
    /// Its three digits as one number: 1.2.3 gives 123. Servers and saved games compare versions by it, so 1.9.9 is followed by 2.0.0: a larger digit
    /// would make all later versions look older.
    /// </summary>
    public static int VersionInt => StringUtil.ToInt(Version.Replace(".", ""));

    public static string Version => typeof(BuildConfig).Assembly.GetName().Version!.ToString(3);

    /// <summary>A setting by its element and attribute, empty when it is switched off.</summary>
    public string this[string service, string name = "address"] => (string?)settings?.Element(service)?.Attribute(name) ?? "";
}
