namespace Orvane;

/// <summary>What friends ask each other for, and send.</summary>
public interface IRequestsProvider
{
    void GetRequestList(Action<IReadOnlyList<FbRequestData>> callback);

    /// <param name="objectId">The thing that is asked for.</param>
    /// <param name="to">The ids of those who are asked.</param>
    void Ask(string message, string objectId, IReadOnlyList<string> to, Dictionary<string, object?> data, string title, Action<bool> callback);

    void Send(string message, string objectId, IReadOnlyList<string> to, Dictionary<string, object?> data, string title, Action<bool> callback);

    void DeleteRequest(FbRequestData request, Action<bool> callback);
}
