using System.Text;

namespace Engine;

/// <summary>Talks to servers, with several at once. Each request is answered exactly once, in a later step, whatever happens to it.</summary>
public sealed class Web : IDisposable
{
    /// <summary>More than anything that the program asks for; a longer answer counts as none.</summary>
    const int LongestAnswer = 64 << 20;

    readonly Host host = Host.Current;
    readonly HttpClient client = new() { Timeout = Timeout.InfiniteTimeSpan, MaxResponseContentBufferSize = LongestAnswer };

    /// <summary>Calls back with the answer. A routine can wait for the same moment by yielding what is returned.</summary>
    public Wait Send(WebRequest request, Action<WebReply> answered)
    {
        var isAnswered = false;
        _ = Task.Run(async () =>
        {
            var reply = await Ask(request);
            host.Post(() =>
            {
                isAnswered = true;
                if (!answered.IsOrphan()) answered(reply);
            });
        });
        return Wait.Until(() => isAnswered);
    }

    public void Dispose() => client.Dispose();

    async Task<WebReply> Ask(WebRequest request)
    {
        try
        {
            using var patience = new CancellationTokenSource(request.Patience);
            using var message = Compose(request);
            using var answer = await client.SendAsync(message, patience.Token);
            return new(await answer.Content.ReadAsByteArrayAsync(patience.Token),
                answer.IsSuccessStatusCode ? null : $"{(int)answer.StatusCode} {answer.ReasonPhrase}");
        }
        catch (Exception exception)
        {
            return new([], exception is OperationCanceledException ? "There was no answer in time." : exception.Message);
        }
    }

    static HttpRequestMessage Compose(WebRequest request)
    {
        var message = new HttpRequestMessage(new(request.Method), request.Address);
        if (request.Body != null)
        {
            message.Content = new ByteArrayContent(Encoding.UTF8.GetBytes(request.Body));
            message.Content.Headers.TryAddWithoutValidation("Content-Type", request.ContentType);
        }
        foreach (var (name, value) in request.Headers)
        {
            if (message.Headers.TryAddWithoutValidation(name, value)) continue;
            // What describes a content needs one, so where nothing is sent an empty one carries it.
            message.Content ??= new ByteArrayContent([]);
            message.Content.Headers.Remove(name);
            message.Content.Headers.TryAddWithoutValidation(name, value);
        }
        return message;
    }
}
