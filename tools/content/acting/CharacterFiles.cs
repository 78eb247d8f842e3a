namespace ContentBuilder.Acting;

/// <summary>Turns a jointed figure and its acts into animations, in a folder for each size, with the bitmaps beside them.</summary>
static class CharacterFiles
{
    public static IEnumerable<BuiltFile> Build(string figure, string acts)
    {
        var puppet = Puppet.Read(figure);
        var script = Script.Read(acts, puppet);
        var animations = script.Acts.Select(act => (act.Name, Json: Lottie.Write(puppet, act, new Motion(puppet, act)))).ToList();
        foreach (var (folder, height) in script.Sizes)
        {
            foreach (var (name, json) in animations) yield return new($"animations/acting/{folder}/{name}.json", json);
            foreach (var (place, pixelsPerUnit) in ((string, float)[])[("", 2), ("half/", 1)])
                foreach (var (file, bitmap) in puppet.Bitmaps(pixelsPerUnit * height / puppet.Height))
                    yield return new($"animations/acting/{folder}/{place}{file}", bitmap);
        }
    }
}
