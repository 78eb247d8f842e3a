using System.Net;
using System.Net.Sockets;
using System.Text;
using Engine;
using WebRequest = Engine.WebRequest;

namespace Tests.Networking;

public sealed class WebTests : IDisposable
{
    readonly TestHost test = new();
    readonly HttpListener server = new();
    readonly string address;

    public WebTests()
    {
        using var socket = new TcpListener(IPAddress.Loopback, 0);
        socket.Start();
        address = $"http://localhost:{((IPEndPoint)socket.LocalEndpoint).Port}/";
        socket.Stop();
        server.Prefixes.Add(address);
        server.Start();
        _ = Serve();
    }

    [Fact]
    public void A_body_arrives_whole_and_comes_back()
    {
        var reply = Ask(new(address + "echo", "POST", "für Quorra") { Headers = { ["X-Key"] = "7" } });
        Assert.Equal(("POST 7 für Quorra", true), (reply.Text, reply.IsSuccess));
    }

    [Fact]
    public void A_refusal_and_a_dead_address_are_errors()
    {
        var refusal = Ask(new(address + "no"));
        Assert.Equal((false, "404 Not Found"), (refusal.IsSuccess, refusal.Error));
        Assert.False(Ask(new("http://localhost:1/")).IsSuccess);
        Assert.False(Ask(new("no address")).IsSuccess);
    }

    [Fact]
    public void Patience_ends() =>
        Assert.Equal("There was no answer in time.", Ask(new(address + "never") { Patience = TimeSpan.FromMilliseconds(50) }).Error);

    public void Dispose()
    {
        server.Close();
        test.Dispose();
    }

    WebReply Ask(WebRequest request)
    {
        var replies = new List<WebReply>();
        Host.One<Web>().Send(request, replies.Add);
        for (var patience = 0; replies.Count == 0 && patience < 1000; patience++)
        {
            Thread.Sleep(10);
            test.Steps();
        }
        return Assert.Single(replies);
    }

    async Task Serve()
    {
        while (server.IsListening)
        {
            HttpListenerContext asked;
            try
            {
                asked = await server.GetContextAsync();
            }
            catch (Exception exception) when (exception is HttpListenerException or ObjectDisposedException)
            {
                return;
            }
            switch (asked.Request.Url!.AbsolutePath)
            {
                case "/echo":
                    using (var body = new StreamReader(asked.Request.InputStream, Encoding.UTF8))
                        asked.Response.OutputStream.Write(Encoding.UTF8.GetBytes($"{asked.Request.HttpMethod} {asked.Request.Headers["X-Key"]} {await body.ReadToEndAsync()}"));
                    break;
                case "/never":
                    continue;
                default:
                    asked.Response.StatusCode = 404;
                    break;
            }
            asked.Response.Close();
        }
    }
}
