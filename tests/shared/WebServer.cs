using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Tests;

/// <summary>A server on this machine that gives one answer to everything: a text, or null for "not found".</summary>
public sealed class WebServer : IDisposable
{
    readonly HttpListener listener = new();

    public string Address { get; }

    public WebServer(Func<HttpListenerRequest, string, string?> answer)
    {
        using var socket = new TcpListener(IPAddress.Loopback, 0);
        socket.Start();
        Address = $"http://localhost:{((IPEndPoint)socket.LocalEndpoint).Port}/";
        socket.Stop();
        listener.Prefixes.Add(Address);
        listener.Start();
        _ = Serve(answer);
    }

    public void Dispose() => listener.Close();

    async Task Serve(Func<HttpListenerRequest, string, string?> answer)
    {
        try
        {
            while (true)
            {
                var asked = await listener.GetContextAsync();
                using var body = new StreamReader(asked.Request.InputStream, Encoding.UTF8);
                if (answer(asked.Request, await body.ReadToEndAsync()) is { } text) asked.Response.OutputStream.Write(Encoding.UTF8.GetBytes(text));
                else asked.Response.StatusCode = 404;
                asked.Response.Close();
            }
        }
        catch (Exception exception) when (exception is HttpListenerException or ObjectDisposedException)
        {
            // The test is over.
        }
    }
}
