using System.Net.Http.Headers;
using System.Net.NetworkInformation;
using System.Text;

namespace Engine;

/// <summary>Talks to servers. Each request is answered exactly once, in a later step, whatever happens to it.</summary>
public sealed class Web : IDisposable
{
    /// <summary>More than anything that the program asks for; a longer answer counts as none.</summary>
    const int LongestAnswer = 64 << 20;

    readonly Host host = Host.Current;
    readonly HttpClient client = new() { Timeout = Timeout.InfiniteTimeSpan, MaxResponseContentBufferSize = LongestAnswer };

    /// <summary>False when the device has no network at all.</summary>
    public static bool IsReachable => NetworkInterface.GetIsNetworkAvailable();

    public async void Send(WebRequest request, Action<WebReply> answered)
    {
        var reply = await Task.Run(() => Ask(request)).ConfigureAwait(false);
        host.Post(() => answered(reply));
    }

    public void Dispose() => client.Dispose();

    async Task<WebReply> Ask(WebRequest request)
    {
        try
        {
            using var patience = new CancellationTokenSource(request.Patience);
            using var message = new HttpRequestMessage(new(request.Method), request.Address);
            if (request.Body != null)
                message.Content = new ByteArrayContent(Encoding.UTF8.GetBytes(request.Body)) { Headers = { ContentType = MediaTypeHeaderValue.Parse(request.ContentType) } };
            foreach (var (name, value) in request.Headers) message.Headers.TryAddWithoutValidation(name, value);
            using var answer = await client.SendAsync(message, patience.Token).ConfigureAwait(false);
            var body = await answer.Content.ReadAsByteArrayAsync(patience.Token).ConfigureAwait(false);
            return new(body, answer.IsSuccessStatusCode ? null : $"{(int)answer.StatusCode} {answer.ReasonPhrase}");
        }
        catch (Exception exception)
        {
            return new([], exception is OperationCanceledException ? "There was no answer in time." : exception.Message);
        }
    }
}
