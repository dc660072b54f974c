using Quendrix.Engine;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Net;

/// <summary>One question to the game server, as it stands in the queue.</summary>
public abstract class ServerCall(NetworkCommunicationModel message, string? httpEndPoint)
{
    public string ActionName => message.ActionName;

    public RequestStatus Status { get; private set; }

    /// <summary>Debug calls go over HTTP, as a form, to this path below the server's address.</summary>
    internal string? HttpEndPoint => httpEndPoint;

    internal NetworkCommunicationModel Message => message;

    internal void MarkSent() => Status = RequestStatus.Start;

    /// <summary>Delivers the reply, or the reason why there is none. Never throws.</summary>
    internal void Answer(Reply reply)
    {
        if (Status == RequestStatus.Finish) return;
        Status = RequestStatus.Finish;
        Guard(() => Deliver(reply));
        Guard(End);
    }

    protected abstract void Deliver(Reply reply);

    protected abstract void End();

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
