using Newtonsoft.Json.Linq;
using Quendrix.Engine;
using Quendrix.Game.Ui.Popups;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Net;

/// <summary>
/// One question to the game server, and the one gate for its reply. What was said with <see cref="Then"/> runs only for a reply
/// that succeeded and holds all it needs; anything else leaves the model as it was and is told to the player.
/// Replies never arrive within the call, so everything can be said after asking:
/// <code>NetworkController.Instance.ClaimDailyReward(index, 2).WithLoader().Then([NetworkKeys.claimedSuccess], reply => …);</code>
/// </summary>
public sealed class ServerCall(NetworkCommunicationModel message, string? httpEndPoint = null)
{
    private readonly List<string> needs = [];
    private readonly List<Action<Reply>> handlers = [];
    private Action<Reply>? otherwise;
    private Action? always;
    private bool holdsLoader;

    public string ActionName => message.ActionName;

    public RequestStatus Status { get; private set; }

    /// <summary>Debug calls go over HTTP, as a form, to this path below the server's address.</summary>
    internal string? HttpEndPoint => httpEndPoint;

    internal NetworkCommunicationModel Message => message;

    public ServerCall Then(Action<Reply> handle) => Then([], handle);

    /// <param name="needs">Keys without which the reply counts as failed.</param>
    public ServerCall Then(IEnumerable<string> needs, Action<Reply> handle)
    {
        this.needs.AddRange(needs);
        handlers.Add(handle);
        return this;
    }

    /// <summary>Replaces the message that tells the player what went wrong.</summary>
    public ServerCall Otherwise(Action<Reply> handle)
    {
        otherwise = handle;
        return this;
    }

    /// <summary>A failure is logged and the player isn't troubled: for questions that nobody asked aloud.</summary>
    public ServerCall Quietly() => Otherwise(static _ => { });

    /// <summary>Runs in the end, however it went.</summary>
    public ServerCall Always(Action run)
    {
        always += run;
        return this;
    }

    /// <summary>Shows the busy sign until the reply is there, unless one is shown already.</summary>
    public ServerCall WithLoader()
    {
        if (LoaderPopup.IsShowing) return this;
        LoaderPopup.Show();
        holdsLoader = true;
        return this;
    }

    internal void MarkSent() => Status = RequestStatus.Start;

    /// <summary>Delivers the reply, or the reason why there is none. Never throws.</summary>
    internal void Answer(Reply reply)
    {
        if (Status == RequestStatus.Finish) return;
        Status = RequestStatus.Finish;
        if (holdsLoader) LoaderPopup.Hide();
        var missing = reply.IsSuccess ? needs.Find(key => !reply.Has(key)) : null;
        if (missing is not null) Log.Error($"{ActionName}: the reply has no {missing}.");
        Guard(() => Deliver(missing is null ? reply : Reply.Failed(ServerError.Incomplete)));
        Guard(() => always?.Invoke());
    }

    private void Deliver(Reply reply)
    {
        if (reply.IsSuccess)
        {
            foreach (var handle in handlers) handle(reply);
            return;
        }
        Log.Warning($"{ActionName} was refused: {reply.Error}");
        if (reply.Error == ServerError.MovedAway) NetworkErrorPopup.Show("moved_away");
        if (otherwise is null) ServerError.Tell(reply);
        else otherwise(reply);
    }

    private void Guard(Action run)
    {
        try
        {
            run();
        }
        catch (Exception exception)
        {
            Log.Error($"Handling the reply to {ActionName} failed", exception);
        }
    }
}
