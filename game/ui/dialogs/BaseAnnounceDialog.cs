namespace Core.UI;

/// <summary>Tells the player something and closes by itself, or with a click. The back key does nothing, and it goes without a sound.</summary>
public abstract class BaseAnnounceDialog<T> : DataContextDialog<T>
{
    /// <summary>Seconds of game time between coming and going.</summary>
    protected virtual float showTime => 1;

    protected override void OnShowBegin()
    {
        base.OnShowBegin();
        Object.Add(new ClickAnywhere(this));
    }

    protected override void OnShowEnd()
    {
        base.OnShowEnd();
        Run(CloseLater());
    }

    protected override void OnHideBegin() => StopRoutines();

    IEnumerator<Wait> CloseLater()
    {
        yield return Wait.Seconds(showTime);
        Close();
    }
}
