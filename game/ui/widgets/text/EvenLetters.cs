namespace Core.UI;

/// <summary>Letters buttons that stand together alike: what one word has to shrink, the others shrink too.</summary>
public sealed class EvenLetters : Component
{
    const string Buttons = "interface/button-";

    Label[] labels = [];
    string[] words = [];
    float size;

    /// <summary>Buttons belong together when they have one parent, one height and letters of one size.</summary>
    public static void AddTo(SceneObject view)
    {
        var groups = view.AllBelow<Button>(inactive: true)
            .Where(static button => button.Object.Get<Sprite>()?.Name?.StartsWith(Buttons) == true)
            .SelectMany(static button => button.Object.Children.Select(static child => child.Get<Label>()).OfType<Label>())
            // A tuple here would have to be compiled before the title view, and hold it up.
            .GroupBy(static label => new { Row = label.Object.Parent!.Parent!, label.Object.Parent!.Lay().Size.Y, label.Style.Size });
        foreach (var group in groups.Where(static group => group.Skip(1).Any()).ToList())
            group.Key.Row.Add(new EvenLetters { labels = [.. group], words = new string[group.Count()], size = group.Key.Size });
    }

    protected override void OnLateUpdate()
    {
        var changed = false;
        for (var i = 0; i < labels.Length; i++)
        {
            var word = labels[i].Object.IsActive ? labels[i].Text : "";
            changed |= words[i] != word;
            words[i] = word;
        }
        if (!changed) return;
        Resize(size);
        Resize(labels.Where((_, i) => words[i] != "").Select(static label => label.FittedSize).DefaultIfEmpty(size).Min());
    }

    void Resize(float size)
    {
        foreach (var label in labels)
        {
            var colour = label.Colour;
            label.Style = label.Style with { Size = size };
            label.Colour = colour;
        }
    }
}
