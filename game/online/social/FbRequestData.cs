namespace Orvane;

/// <summary>A thing that one friend asks another for or sends.</summary>
/// <param name="Item">The thing's id.</param>
public sealed record FbRequestData(string Id, RequestType Type, string Item, string Message, FbUserData FromUser, FbUserData ToUser,
    DateTime CreatedTime);
