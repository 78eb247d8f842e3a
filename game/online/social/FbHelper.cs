namespace Orvane;

/// <summary>Invites friends who don't play yet.</summary>
public sealed class FbHelper(OrvaneMain cloud)
{
    const string InviteMessage = "Come play this great game!";

    /// <param name="location">Where in the game the player asked for it.</param>
    public void InviteFacebookFriends(string location) => FacebookApi.Network?.Invite(InviteMessage, invited =>
    {
        if (invited is null or [])
        {
            Log.Info("Invited friends Canceled");
            return;
        }
        Log.Info($"Invited friends = {string.Join(", ", invited)}");
        cloud.Requests.SaveInvitesData(invited, location, cloud.MaxDoneLevel);
        cloud.UpdatePlayer(new() { ["invitesAccepted"] = ParseDB.Increment(1) });
    });
}
