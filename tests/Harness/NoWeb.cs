/*
 * Answers each request with a failed, empty reply, whatever the address, form or limit; it goes
 * through the current stage's Post, so there must be a stage.
 */
using Quendrix.Engine.Platform;

namespace Quendrix.Harness;

/// <summary>A machine without a connection.</summary>
public sealed class NoWeb : IWebClient
{
    public void Get(Uri address, TimeSpan limit, Action<WebReply> answer) => Refuse(answer);

    public void Post(Uri address, IReadOnlyDictionary<string, string> form, TimeSpan limit, Action<WebReply> answer) => Refuse(answer);

    private static void Refuse(Action<WebReply> answer) =>
        Quendrix.Engine.Stage.Current.Post(() => answer(new WebReply(false, [], "There is no connection.")));
}
