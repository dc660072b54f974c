using Quendrix.Engine.Platform;

namespace Quendrix.Game.Tests;

/// <summary>Real web requests, of which one can see whether an answer is still to come.</summary>
public sealed class CountingWeb : IWebClient
{
    /// <summary>The game gives up sooner. On a machine that runs all tests at once, that would look like a broken connection.</summary>
    private static readonly TimeSpan Limit = TimeSpan.FromMinutes(1);

    private readonly WebClient web = new();

    public int Waiting { get; private set; }

    public void Get(Uri address, TimeSpan limit, Action<WebReply> answer) => web.Get(address, Limit, Count(answer));

    public void Post(Uri address, IReadOnlyDictionary<string, string> form, TimeSpan limit, Action<WebReply> answer) =>
        web.Post(address, form, Limit, Count(answer));

    private Action<WebReply> Count(Action<WebReply> answer)
    {
        Waiting++;
        return reply =>
        {
            Waiting--;
            answer(reply);
        };
    }
}
