using System.Text;
using SkiaSharp;

namespace Core.UI;

/// <summary>
/// Bends the text on its object along a curve, and lets its letters grow one after the other, and shrink again later. It plays once.
/// </summary>
public sealed class TMPTextAnimation : Component
{
    /// <summary>Letters stand and turn on their line, which lies so far above the lower edge, as a share of the height.</summary>
    const float Baseline = .136f;

    /// <summary>The share of the line's length over which its slope is taken.</summary>
    const float Near = .0001f;

    readonly List<SymbolAnim> symbols = [];

    /// <summary>The visible letters with their places in the text and in the line, from 0 at its left to 1 at its right end.</summary>
    readonly List<(SceneObject Letter, int Index, float Place)> letters = [];

    Label label = null!;
    Vector2 size;
    bool isInitialized, isPlaying, isOutAnimation;

    /// <summary>Raised when the last letter has grown, unless they begin to shrink before that.</summary>
    public event Action? OnAnimatedIn;
    public event Action? OnAnimatedOut;

    /// <summary>When it is empty, the text of the label is the key.</summary>
    public string localizationKey { get; set; } = "";

    public bool AutoPlay { get; set; } = true;

    /// <summary>The letters shrink in the end; else the text stays as it is then.</summary>
    public bool PlayReverse { get; set; } = true;

    /// <summary>How large a letter is, from the beginning of its growth at 0 to the end at 1.</summary>
    public Func<float, float> symbolScaleCurve { get; set; } = Ease.Linear;
    public float symbolScaleDuration { get; set; } = .5f;

    /// <summary>From one letter to the next.</summary>
    public float symbolPauseDuration { get; set; } = .2f;

    /// <summary>How high the line runs, from its left end at 0 to its right end at 1.</summary>
    public Func<float, float> lineVertexCurve { get; set; } = Ease.Linear;
    public float lineCurveScale { get; set; } = 1;

    /// <summary>Seconds until the letters begin to shrink.</summary>
    public float lineShowDuration { get; set; } = 1;

    public void Initialize()
    {
        if (isInitialized) return;
        isInitialized = true;
        label = Object.GetOrAdd<Label>();
        label.Text = Language.Translate(localizationKey.Length > 0 ? localizationKey : label.Text);
        label.IsVisible = false;
        for (var i = 0; i < label.Text.Length; i++) symbols.Add(new(symbolPauseDuration * (i + 1)));
        Spell(new Markup(label.Text), label.Style with { Size = label.FittedSize });
    }

    public void Play()
    {
        Initialize();
        isPlaying = true;
        if (symbols.Count == 0) return;
        foreach (var symbol in symbols) symbol.skip = false;
        symbols[^1].Completed = OnLastSymbolAnimated;
        Object.Host.Tweens.Call(lineShowDuration, BeginOut).InRealTime();
    }

    public void UpdateFrame()
    {
        if (isOutAnimation && !PlayReverse) return;
        foreach (var symbol in symbols) symbol.Update(Clock.Step);
        foreach (var (letter, index, place) in letters)
        {
            var (here, next) = (Height(place), Height(place + Near));
            letter.Position = new((place - .5f) * size.X, here + (Baseline - .5f) * size.Y);
            letter.Rotation = float.RadiansToDegrees(MathF.Atan2(next - here, Near * size.X));
            letter.Scale = GetScale(index);
        }
    }

    public Vector2 GetScale(int charIndex)
    {
        var share = symbols[charIndex].Time / symbolScaleDuration;
        return new(symbolScaleCurve(Math.Clamp(isOutAnimation ? 1 - share : share, 0, 1)));
    }

    public void OnLastSymbolAnimated() => (isOutAnimation ? OnAnimatedOut : OnAnimatedIn)?.Invoke();

    protected override void OnStart()
    {
        Initialize();
        if (AutoPlay) Play();
        else UpdateFrame();
    }

    protected override void OnUpdate()
    {
        if (AutoPlay && !isPlaying) Play();
        UpdateFrame();
    }

    float Height(float place) => lineVertexCurve(place) * lineCurveScale;

    void BeginOut()
    {
        isOutAnimation = true;
        if (!PlayReverse) return;
        for (var i = 0; i < symbols.Count; i++) (symbols[i].Time, symbols[i].skip, symbols[i].delay) = (0, false, symbolPauseDuration * i);
    }

    /// <summary>Makes a label of each letter that can be seen.</summary>
    void Spell(Markup markup, TextStyle style)
    {
        var ruler = new Label { Style = style };
        var edge = ruler.NaturalSize().X;
        size = new(Reach(markup.Text.Length), ruler.NaturalSize().Y);
        var index = 0;
        foreach (var letter in markup.Text.EnumerateRunes())
        {
            var next = index + letter.Utf16SequenceLength;
            if (!Rune.IsWhiteSpace(letter))
                letters.Add(
                    (NewLetter(letter.ToString(), style, markup.ColourAt(index) ?? label.Colour), index, (Reach(index) + Reach(next)) / 2 / size.X));
            index = next;
        }

        float Reach(int letters)
        {
            ruler.Text = markup.Text[..letters];
            return ruler.NaturalSize().X - edge;
        }
    }

    SceneObject NewLetter(string text, TextStyle style, SKColor colour)
    {
        var letter = new SceneObject(text, Object);
        var drawn = letter.Add<Label>();
        (drawn.Text, drawn.Style, drawn.Colour) = (text, style, colour);
        (letter.Lay().Pivot, letter.Lay().Size) = (new(.5f, Baseline), drawn.NaturalSize());
        return letter;
    }
}
