namespace Redactor;

/// <summary>Turns while the level service works. The back key does not close it.</summary>
public sealed class LoadingRedactorDialog : BaseDialog
{
    const float DegreesPerSecond = -180;

    [Bind] readonly SceneObject spinner = null!;

    protected override void OnCreated() => spinner.Add<ConstantRotation>().speed = DegreesPerSecond;
}
