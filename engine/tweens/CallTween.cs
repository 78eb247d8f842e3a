namespace Engine;

/// <summary>Calls something when its time has come.</summary>
sealed class CallTween(Action action) : Tween(action.Target as IMortal, 0, Ease.Linear)
{
    bool isCalled, isSilent;

    protected override void Begin() { }

    protected override void Apply(float share)
    {
        if (isCalled || isSilent) return;
        isCalled = true;
        Host.Current.Try(action);
    }

    internal override void Silence()
    {
        base.Silence();
        isSilent = true;
    }

    /// <summary>What has been called can't be taken back.</summary>
    internal override void SeekBack(double to) => IsOver = false;

    internal override void Rewind() => (IsOver, isCalled) = (false, false);
}
