using System.Net.Sockets;
using Engine;

namespace Tests.Networking;

public sealed class WebTests : IDisposable
{
    readonly TestHost test = new();
    readonly WebServer server =
        new((request, body) => request.RawUrl == "/no" ? null : $"{request.HttpMethod} {request.Headers["X-Key"]} {request.ContentType} {body}");

    [Theory]
    [InlineData("GET", null, "GET 7 text/plain ")]
    [InlineData("DELETE", null, "DELETE 7 text/plain ")]
    [InlineData("POST", "für Quorra", "POST 7 text/plain für Quorra")]
    [InlineData("PUT", "", "PUT 7 text/plain ")]
    public void Every_method_carries_its_headers_and_its_body(string method, string? body, string answer)
    {
        var reply = Ask(new(server.Address, method, body) { Headers = { ["X-Key"] = "7", ["Content-Type"] = "text/plain" } });
        Assert.Equal((answer, true), (reply.Text, reply.IsSuccess));
    }

    [Fact]
    public void A_form_keeps_the_order_of_its_fields() =>
        Assert.Equal("POST  application/x-www-form-urlencoded z=1+%2B+1&a=%C3%BC%26&b=",
            Ask(WebRequest.Form(server.Address, [new("z", "1 + 1"), new("a", "ü&"), new("b", "")])).Text);

    [Fact]
    public void A_routine_waits_for_several_that_are_under_way_at_once()
    {
        var answers = "";
        new SceneObject("Client").Add<Client>().Run(AskAll());
        test.Wait(() => answers.EndsWith('.'));
        Assert.Equal("POST   1POST   2POST   3.", answers);

        IEnumerator<Wait> AskAll()
        {
            var replies = new string[3];
            var waits = replies.Select((_, i) =>
                Host.One<Web>().Send(new(server.Address, "POST", $"{i + 1}") { ContentType = "" }, reply => replies[i] = reply.Text)).ToList();
            foreach (var wait in waits) yield return wait;
            answers = string.Concat(replies) + ".";
        }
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

    sealed class Client : Component;

    WebReply Ask(WebRequest request)
    {
        var replies = new List<WebReply>();
        Host.One<Web>().Send(request, replies.Add);
        test.Wait(() => replies.Count > 0);
        return Assert.Single(replies);
    }
}
