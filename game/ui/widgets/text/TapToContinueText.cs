namespace Core.UI;

/// <summary>A caption that breathes while the game waits for a tap.</summary>
public sealed class TapToContinueText : Component
{
    const float Faint = .3f, Breath = .65f;

    Sequence? animSequences;

    Label Text => Object.GetOrAdd<Label>();

    /// <summary>Puts the caption's middle so far above the lower edge.</summary>
    public void SetBottomOffset(float offset)
    {
        var area = Object.Lay();
        (area.AnchorMin, area.AnchorMax, area.Pivot) = (new(.5f, 0), new(.5f, 0), new(.5f));
        area.AnchoredPosition = new(0, offset);
    }

    public void SetTapTextAlpha(float alpha) => Text.Alpha = alpha;

    public void Show()
    {
        Stop();
        SetTapTextAlpha(Faint);
        animSequences = new Sequence(Text).Append(Text.FadeTo(1, Breath)).Append(Text.FadeTo(Faint, Breath));
        animSequences.InRealTime().Repeat();
    }

    public void Stop()
    {
        animSequences?.Kill();
        animSequences = null;
    }
}
