using Quendrix.Engine.Platform;

namespace Quendrix.Game.Tests;

/// <summary>Real web requests, of which one can see whether an answer is still to come.</summary>
public sealed class CountingWeb : IWebClient
{
    private readonly WebClient web = new();

    public int Waiting { get; private set; }

    public void Get(Uri address, TimeSpan limit, Action<WebReply> answer) => web.Get(address, limit, Count(answer));

    public void Post(Uri address, IReadOnlyDictionary<string, string> form, TimeSpan limit, Action<WebReply> answer) =>
        web.Post(address, form, limit, Count(answer));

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
