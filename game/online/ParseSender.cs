namespace Orvane;

/// <summary>
/// The one way to the server, open once the player has accepted the privacy policy. Without a server's address a store on this machine
/// answers in its place. Each call ends in exactly one of its two callbacks, in a later step.
/// </summary>
sealed class ParseSender
{
    LocalServer? local;

    public void Config(Action<string> success, Action<string> error) => Call("GET", "config", null, success, error);

    public void Code(string functionName, Dictionary<string, object?> param, Action<string> success, Action<string> error) =>
        Call("POST", "functions/" + functionName, param, success, error);

    public void Post(string className, Dictionary<string, object?> param, Action<string> success, Action<string> error) =>
        Call("POST", "classes/" + className, param, success, error);

    public void Put(string className, string objectId, Dictionary<string, object?> param, Action<string> success, Action<string> error) =>
        Call("PUT", $"classes/{className}/{objectId}", param, success, error);

    /// <summary>Reads the rows whose values equal those given.</summary>
    public void Get(string className, Dictionary<string, object?> where, Action<string> success, Action<string> error) =>
        Call("GET", "classes/" + className, where, success, error);

    public void Batch(List<Dictionary<string, object?>> requests, Action<string> success, Action<string> error) =>
        Call("POST", "batch", new() { ["requests"] = requests }, success, error);

    void Call(string method, string path, Dictionary<string, object?>? param, Action<string> success, Action<string> error)
    {
        if (!App.Models.ResolverGDPR.IsPPAccepted) Host.Current.Post(() => error("The privacy policy has not been accepted."));
        else if (CloudConfig.API_URL.Length > 0) CallServer(method, path, param, success, error);
        else
        {
            local ??= new();
            var body = Json.Write(param);
            Host.Current.Post(() =>
            {
                if (local.Answer(method, path, Json.ParseObject(body) ?? []) is { } reply) success(Json.Write(reply));
                else error("404");
            });
        }
    }

    static void CallServer(string method, string path, Dictionary<string, object?>? param, Action<string> success, Action<string> error)
    {
        var isGet = method == "GET";
        var query = isGet && param != null ? "?where=" + Uri.EscapeDataString(Json.Write(param)) : "";
        var request = new WebRequest(CloudConfig.API_URL + path + query, method, isGet || param == null ? "" : Json.Write(param))
        {
            Headers = { ["X-Parse-Application-Id"] = CloudConfig.APP_KEY },
        };
        if (CloudConfig.RESP_API_KEY.Length > 0) request.Headers["X-Parse-REST-API-Key"] = CloudConfig.RESP_API_KEY;
        Host.One<Web>().Send(request, reply =>
        {
            if (reply.IsSuccess) success(reply.Text);
            else error(reply.Error!);
        });
    }
}
