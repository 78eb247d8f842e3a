namespace Orvane;

/// <summary>Invites friends who don't play yet.</summary>
public sealed class FbHelper(OrvaneMain cloud)
{
    /// <param name="location">Where in the game the player asked for it.</param>
    public void InviteFacebookFriends(string location, string inviteMessage) => FacebookApi.Network?.Invite(inviteMessage, invited =>
    {
        if (invited is null or []) return;
        cloud.Requests.SaveInvitesData(invited, location, cloud.MaxDoneLevel);
        cloud.UpdatePlayer(new() { ["invitesAccepted"] = ParseDB.Increment(1) });
        cloud.DataSave.InvitedFriendsIds = [.. cloud.DataSave.InvitedFriendsIds.Union(invited)];
    });
}
