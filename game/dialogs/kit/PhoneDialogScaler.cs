/// <summary>Makes its object larger on views that are not as wide as a tablet's.</summary>
[Spare]
public sealed class PhoneDialogScaler : Component
{
    const float Larger = 1.2f;

    protected override void OnStart()
    {
        if (!App.Models.Settings.IsPad) Object.Scale *= Larger;
    }
}
