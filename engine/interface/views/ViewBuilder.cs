/*
 * Turns a tree of ViewElement into scene objects with their components. Views starts it with
 * BuildInto on a root that it has already placed. From there Build makes an object for each child,
 * and Make places it, gives it components in Fill and returns to BuildInto for the children below.
 * A template is the exception: its content is made anew for each copy. A malformed number or
 * anchor throws a FormatException, which ends the build where it stands.
 */
using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Makes the objects that a layout file describes.</summary>
/// <param name="translate">Gives a label the text of a key, and keeps it right when the language changes.</param>
sealed class ViewBuilder(Action<Label, string> translate)
{
    readonly Content content = Host.One<Content>();

    public void BuildInto(SceneObject thing, ViewElement element)
    {
        Fill(thing, element);
        foreach (var child in element.Children) Build(thing, element, child);
    }

    void Build(SceneObject parent, ViewElement holder, ViewElement element)
    {
        if (element.Is("template", false))
        {
            var pattern = new SceneObject(element.Name, parent) { IsOn = false };
            Place(pattern, holder, element);
            // The pattern gets only its placement now. Components and children arise with each
            // copy, so Binder finds no names from inside the template below the pattern, and a
            // malformed number in there throws only when a copy is made.
            pattern.Add(new Template { Make = place => SceneObject.Build(element.Name, place, copy => Make(copy, holder, element)) });
            return;
        }
        var thing = new SceneObject(element.Name, parent) { IsOn = element.Is("active", true) };
        Make(thing, holder, element);
    }

    void Make(SceneObject thing, ViewElement holder, ViewElement element)
    {
        Place(thing, holder, element);
        BuildInto(thing, element);
    }

    static void Place(SceneObject thing, ViewElement holder, ViewElement element)
    {
        // Anything but axis="x" means vertical. Fill puts the same test to the ScrollView, and the
        // two must agree, or the content would be anchored for the other direction.
        if (holder.Kind == "scroll") Placing.ApplyToContent(element, thing.Lay(), holder["axis"] != "x");
        else Placing.Apply(element, thing.Lay(), isArranged: holder.Kind is "row" or "column" or "grid");
        thing.Rotation = element.Number("turn");
        thing.Scale = new(element.Number("scale", 1));
        // The Group is added only for an alpha below 1, so a fully opaque element gets none here.
        if (element.Number("alpha", 1) is < 1 and var alpha) thing.Add<Group>().Alpha = alpha;
    }

    void Fill(SceneObject thing, ViewElement element)
    {
        // A kind without a case, such as "group", gets no component here and only holds its
        // children.
        switch (element.Kind)
        {
            case "picture":
                AddPicture(thing, element);
                // With touch="false" there is no Shield, so the picture itself does not keep the
                // pointer from what lies under it.
                if (element.Is("touch", true)) thing.Add<Shield>();
                break;
            case "button":
                AddPicture(thing, element);
                thing.Add<Button>().Sound = element["sound"];
                break;
            case "toggle":
                AddPicture(thing, element);
                thing.Add<Toggle>().Sound = element["sound"];
                break;
            case "entry":
                AddPicture(thing, element);
                thing.Add<TextEntry>();
                break;
            case "dropdown":
                AddPicture(thing, element);
                thing.Add<DropDown>().Sound = element["sound"];
                break;
            case "text":
                AddText(thing, element);
                break;
            case "act":
                AddAct(thing, element);
                break;
            case "row" or "column":
                var line = thing.Add<Line>();
                line.IsColumn = element.Kind == "column";
                Arrange(line, element);
                break;
            case "grid":
                var grid = thing.Add<Grid>();
                grid.Cell = Pair(element.Numbers("cell", 2));
                Arrange(grid, element);
                break;
            case "scroll":
                // Shield.IsUnder checks the enabled masks above an object, so content scrolled out
                // of this area does not catch the pointer.
                thing.Add<Mask>();
                thing.Add<ScrollView>().IsVertical = element["axis"] != "x";
                break;
            case "mask":
                thing.Add<Mask>().Round = element.Number("round");
                break;
            case "canvas":
                var canvas = thing.Add<Canvas>();
                // Without an order it is part of the view until code gives it one.
                canvas.Enabled = element["order"] != null;
                canvas.Order = (int)element.Number("order");
                break;
        }
    }

    void AddPicture(SceneObject thing, ViewElement element)
    {
        // An element may have both fill and src; it then gets a Box first and a Sprite after it.
        // With neither it gets no picture at all.
        if (element["fill"] is { } fill)
        {
            var box = thing.Add<Box>();
            box.Colour = SKColor.Parse(fill);
            box.Round = element.Number("round");
        }
        if (element["src"] is not { } source) return;
        var sprite = thing.Add<Sprite>();
        (sprite.Name, sprite.Picture) = (source, content.Picture(source));
        // An unknown mode raises no error and becomes Auto. "filled-left" ends there too and
        // differs by its Amount, set below.
        sprite.Mode =
            element["mode"] switch { "cover" => SpriteMode.Cover, "tile" => SpriteMode.Tile, "fit" => SpriteMode.Fit, _ => SpriteMode.Auto };
        if (element["mode"] == "filled-left") sprite.Amount = element.Number("amount", 1);
        if (element["tint"] is { } tint) sprite.Colour = SKColor.Parse(tint);
        // Left out, the sprite keeps its own value; calling Number regardless would overwrite it
        // with 0.
        if (element["corners"] != null) sprite.Corners = element.Number("corners");
    }

    void AddText(SceneObject thing, ViewElement element)
    {
        // The named style is the base, and each attribute below replaces one trait of it only
        // where it is given.
        var style = TextStyle.Of(element["style"]);
        if (element["outline"] is { } outline) style = style.Outlined(SKColor.Parse(outline));
        if (element["size"] != null) style = style with { Size = element.Number("size") };
        if (element["colour"] is { } colour) style = style with { Colour = SKColor.Parse(colour) };
        var label = thing.Add<Label>();
        label.Style = style;
        label.Lines = (int)element.Number("lines", 1);
        label.Align = element["align"] switch { "left" => SKTextAlign.Left, "right" => SKTextAlign.Right, _ => SKTextAlign.Center };
        label.Bow = element.Number("bow");
        label.Text = element["text"] ?? "";
        // This comes after the text is set, so what translate writes for the key replaces it; an
        // empty key leaves the text as it is.
        if (element["key"] is { Length: > 0 } key) translate(label, key);
    }

    void AddAct(SceneObject thing, ViewElement element)
    {
        var player = thing.Add<AnimationPlayer>();
        player.Animation = content.Animation(element["src"] ?? "");
        player.Palette = (int)element.Number("colour");
        player.IsRealTime = true;
        // Without loop="true" the player gets its animation, but Play is not called here.
        if (element.Is("loop", false)) player.Play(loops: true);
    }

    static void Arrange(Layout layout, ViewElement element)
    {
        var pad = element.Numbers("pad", 4);
        layout.Pad = new(pad[0], pad[1], pad[2], pad[3]);
        layout.Gap = Pair(element.Numbers("gap", 2));
        // A missing or unknown word gives the middle, .5, without an error.
        layout.Align = element["align"] switch { "left" or "top" => 0, "right" or "bottom" => 1, _ => .5f };
    }

    static Vector2 Pair(float[] numbers) => new(numbers[0], numbers[1]);
}
