/// <summary>The player's own picture beside the character, as long as he is connected with his friends.</summary>
public sealed class CharacterAvatarHelper : Component
{
    [Bind] readonly Sprite UserDefAvatar = null!;

    static FbManager Fb => OrvaneMain.Instance.Fb;

    protected override void OnCreated()
    {
        Fb.EventFBProfilePictureLoaded += SetupUserPicture;
        SetupUserPicture();
        Fb.LoadFBUserAvatar();
    }

    protected override void OnDestroyed() => Fb.EventFBProfilePictureLoaded -= SetupUserPicture;

    void SetupUserPicture()
    {
        Object.IsOn = Fb.IsConnected;
        if (Fb.UserAvatar is { } picture) UserDefAvatar.Picture = picture;
    }
}
