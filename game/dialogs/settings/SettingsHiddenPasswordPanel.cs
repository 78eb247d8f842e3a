/// <summary>Two buttons that nobody sees. Makers who press them in the right order get to the diagnostics.</summary>
public sealed class SettingsHiddenPasswordPanel : Component
{
    const float passwordInputDuration = 5;

    [Bind] readonly Button upButton = null!, downButton = null!;

    int currentCorrectPasswordInputLen;
    double? startPasswordInputTime;

    public event Action? OnCorrectPasswordInput;

    /// <summary>Each letter is a "U" or a "D". Without a code the panel does nothing.</summary>
    static string password => BuildConfig.Instance["codes", "diagnostics"];

    protected override void OnCreated()
    {
        upButton.Clicked += () => Type('U');
        downButton.Clicked += () => Type('D');
    }

    protected override void OnEnabled() => Clear();

    void Type(char letter)
    {
        var now = Object.Host.Clock.RealTime;
        if (startPasswordInputTime == null) startPasswordInputTime = now;
        else if (now - startPasswordInputTime > passwordInputDuration) Clear();
        if (currentCorrectPasswordInputLen >= password.Length || password[currentCorrectPasswordInputLen] != letter) Clear();
        else if (++currentCorrectPasswordInputLen == password.Length)
        {
            Clear();
            OnCorrectPasswordInput.SafeInvoke();
        }
    }

    void Clear() => (currentCorrectPasswordInputLen, startPasswordInputTime) = (0, null);
}
