namespace Orvane;

/// <summary>What the server is asked. The content of a GET goes into the address, any other into the body.</summary>
public sealed record ParseRequest(string Method, string Path, Dictionary<string, object?>? Content = null);
