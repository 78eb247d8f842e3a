/// <summary>The player's own picture beside the character, while connected with friends.</summary>
public sealed class CharacterAvatarHelper : Component
{
    [Bind] readonly Sprite UserDefAvatar = null!;

    readonly FbManager fb = OrvaneMain.Instance.Fb;

    protected override void OnCreated()
    {
        fb.EventFBProfilePictureLoaded += SetupUserPicture;
        SetupUserPicture();
        fb.LoadFBUserAvatar();
    }

    void SetupUserPicture()
    {
        Object.IsOn = fb.IsConnected;
        if (fb.UserAvatar is { } picture) UserDefAvatar.Picture = picture;
    }
}
