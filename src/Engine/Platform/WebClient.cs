namespace Quendrix.Engine.Platform;

/// <summary>Real web requests.</summary>
public sealed class WebClient : IWebClient
{
    /// <summary>Addresses come from outside too, and an endless reply would fill the memory.</summary>
    private const int LargestReply = 32_000_000;

    private static readonly TimeSpan ConnectLimit = TimeSpan.FromSeconds(2);

    private readonly HttpClient http = new(new SocketsHttpHandler
    {
        ConnectTimeout = ConnectLimit,
        AutomaticDecompression = System.Net.DecompressionMethods.All,
    })
    {
        Timeout = Timeout.InfiniteTimeSpan,
        MaxResponseContentBufferSize = LargestReply,
    };

    public void Get(Uri address, TimeSpan limit, Action<WebReply> answer) =>
        Send(new HttpRequestMessage(HttpMethod.Get, address), limit, answer);

    public void Post(Uri address, IReadOnlyDictionary<string, string> form, TimeSpan limit, Action<WebReply> answer) =>
        Send(new HttpRequestMessage(HttpMethod.Post, address) { Content = new FormUrlEncodedContent(form) }, limit, answer);

    /// <summary>The game that asked gets the answer, and not one that began meanwhile.</summary>
    private void Send(HttpRequestMessage request, TimeSpan limit, Action<WebReply> answer)
    {
        var stage = Stage.Current;
        Task.Run(async () =>
        {
            var reply = await Ask(request, limit);
            stage.Post(() => answer(reply));
        });
    }

    private async Task<WebReply> Ask(HttpRequestMessage request, TimeSpan limit)
    {
        using var timeout = new CancellationTokenSource(limit);
        try
        {
            using var response = await http.SendAsync(request, timeout.Token);
            var body = await response.Content.ReadAsByteArrayAsync(timeout.Token);
            return new WebReply(response.IsSuccessStatusCode, body,
                response.IsSuccessStatusCode ? "" : $"The server answered {(int)response.StatusCode} {response.ReasonPhrase}.");
        }
        catch (OperationCanceledException)
        {
            return new WebReply(false, [], "The server took too long to answer.");
        }
        catch (Exception exception)
        {
            return new WebReply(false, [], exception.Message);
        }
        finally
        {
            request.Dispose();
        }
    }
}
