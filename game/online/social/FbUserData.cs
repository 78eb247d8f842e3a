namespace Orvane;

/// <summary>A person of the social network.</summary>
public sealed record FbUserData(string Id, string Name);
