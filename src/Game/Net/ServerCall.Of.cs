using Quendrix.Engine;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Popups;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Net;

/// <summary>
/// A question and the one gate for its reply. What was said with <see cref="Then"/> runs only for a reply that succeeded and holds all
/// that its record needs; anything else leaves the model as it was and is told to the player. What the reply says of the club is taken
/// over before, and whoever <see cref="IShowsModel"/> hears of it after. Replies never arrive within the call, so everything can be
/// said after asking:
/// <code>NetworkController.Instance.ClaimDailyRewards(index, 2).WithLoader().Then(reply => …);</code>
/// </summary>
public sealed class ServerCall<T>(NetworkCommunicationModel message, string? httpEndPoint = null) : ServerCall(message, httpEndPoint)
    where T : class
{
    private readonly List<Action<T>> handlers = [];
    private Action<string>? otherwise;
    private Action? always;

    public ServerCall<T> Then(Action<T> handle)
    {
        handlers.Add(handle);
        return this;
    }

    /// <summary>Replaces the message that tells the player what went wrong.</summary>
    /// <param name="handle">Told why: see <see cref="ServerError"/>.</param>
    public ServerCall<T> Otherwise(Action<string> handle)
    {
        otherwise = handle;
        return this;
    }

    /// <summary>A failure is logged and the player isn't troubled: for questions that nobody asked aloud.</summary>
    public ServerCall<T> Quietly() => Otherwise(static _ => { });

    /// <summary>Runs in the end, however it went.</summary>
    public ServerCall<T> Always(Action run)
    {
        always += run;
        return this;
    }

    /// <summary>Shows the busy sign until the reply is there.</summary>
    public ServerCall<T> WithLoader()
    {
        LoaderPopup.Show();
        return Always(LoaderPopup.Hide);
    }

    protected override void Deliver(Reply reply)
    {
        if (!reply.IsSuccess) Refuse(reply.Error);
        else if (!NetworkResponseHelper.TryRead<T>(reply.Values, out var values, out var problem))
        {
            Log.Error($"{ActionName}: {problem}");
            Refuse(ServerError.Incomplete);
        }
        else if (values is ServerReply { IsDone: false } refused) Refuse(refused.Error ?? "");
        else Accept(values);
    }

    protected override void End() => always?.Invoke();

    private void Accept(T values)
    {
        if (values is ServerReply reply) UserManager.Instance.Take(reply);
        foreach (var handle in handlers) handle(values);
        if (values is ServerReply) UserManager.Instance.TellChange();
    }

    private void Refuse(string error)
    {
        Log.Warning($"{ActionName} was refused: {error}");
        if (error == ServerError.MovedAway) NetworkErrorPopup.Show("moved_away");
        if (otherwise is null) ServerError.Tell(error);
        else otherwise(error);
        NetworkController.Instance.NoteObstacle(error, isTold: otherwise is null);
    }
}
