using System.Net.Sockets;
using Engine;

namespace Tests.Networking;

public sealed class WebTests : IDisposable
{
    readonly TestHost test = new();
    readonly WebServer server = new((request, body) => request.RawUrl == "/echo" ? $"{request.HttpMethod} {request.Headers["X-Key"]} {body}" : null);

    [Fact]
    public void A_body_arrives_whole_and_comes_back()
    {
        var reply = Ask(new(server.Address + "echo", "POST", "für Quorra") { Headers = { ["X-Key"] = "7" } });
        Assert.Equal(("POST 7 für Quorra", true), (reply.Text, reply.IsSuccess));
    }

    [Fact]
    public void A_refusal_and_a_dead_address_are_errors()
    {
        Assert.Equal("404 Not Found", Ask(new(server.Address + "no")).Error);
        Assert.False(Ask(new("http://localhost:1/")).IsSuccess);
        Assert.False(Ask(new("no address")).IsSuccess);
    }

    [Fact]
    public void Patience_ends()
    {
        using var silent = new TcpListener(System.Net.IPAddress.Loopback, 0);
        silent.Start();
        Assert.Equal("There was no answer in time.", Ask(new($"http://{silent.LocalEndpoint}/") { Patience = TimeSpan.FromMilliseconds(50) }).Error);
    }

    public void Dispose()
    {
        server.Dispose();
        test.Dispose();
    }

    WebReply Ask(WebRequest request)
    {
        var replies = new List<WebReply>();
        Host.One<Web>().Send(request, replies.Add);
        test.Wait(() => replies.Count > 0);
        return Assert.Single(replies);
    }
}
