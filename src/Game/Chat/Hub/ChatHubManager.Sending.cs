using Quendrix.Game.Core;
using Quendrix.Model.Chat;
using Quendrix.Model.Chat.Wire;

namespace Quendrix.Game.Chat.Hub;

/// <summary>
/// What the manager says is heard in his own game at once, and sent as soon as there is a way. The server answers each message in its turn.
/// </summary>
partial class ChatHubManager
{
    /// <summary>More than that nobody writes into a chat that is away.</summary>
    private const int LongestQueue = 100;

    private readonly List<Outgoing> waiting = [];
    private readonly Queue<Outgoing> unanswered = new();

    private DateTime lastDate;

    /// <summary>What came before the history of its channel was complete.</summary>
    private readonly List<(ChatChannelType Type, ChatHubMessageBase Message)> early = [];

    public void SendDirectTextMessage(string message, Guid sendToClubID) =>
        Send(new Outgoing(Text(message, ChatHubTextMessage.ReceiverType.Direct, sendToClubID.ToString()), ChatChannelType.Direct, sendToClubID.ToString()));

    public void SendAllianceTextMessage(string message)
    {
        if (OwnAlliance is not { } joined) return;
        Send(new Outgoing(Text(message, ChatHubTextMessage.ReceiverType.Alliance, joined.ToString()), ChatChannelType.Alliance, joined.ToString()));
    }

    public void SendGlobalTextMessage(string message) =>
        Send(new Outgoing(Text(message, ChatHubTextMessage.ReceiverType.Global, null), ChatChannelType.Global, ""));

    /// <summary>An own message that the server hasn't answered yet. Those from another game of the same manager have arrived.</summary>
    public bool IsOnItsWay(ChatHubMessageBase message) => waiting.Concat(unanswered).Any(own => own.Message == message);

    private ChatHubTextMessage Text(string text, ChatHubTextMessage.ReceiverType receiver, string? receiverID)
    {
        var (club, user, now) = (UserManager.Instance.ClubData!, UserManager.Instance.UserData!, DataManager.Instance.ServerTime);
        // The time tells one message from another.
        lastDate = now > lastDate ? now : lastDate.AddTicks(1);
        return new ChatHubTextMessage
        {
            TextMessage = text,
            Receiver = receiver,
            ReceiverID = receiverID,
            Date = lastDate,
            SenderClubID = club.ID,
            SenderClubName = club.Name,
            SenderManagerName = club.ManagerName,
            SenderFBID = user.BindFBID ? user.VendorID : null,
        };
    }

    private void Send(Outgoing message)
    {
        var status = message.Type == ChatChannelType.Direct ? ChatConnectionStatus : LinkOf(message.Type).Status;
        if (status == ConnectionStatus.Connected) Transmit(message);
        else waiting.Add(message);
        Deliver(message.Type, message.Message);
        if (waiting.Count <= LongestQueue) return;
        Answer(waiting[0], hasArrived: false);
        waiting.RemoveAt(0);
    }

    private void Transmit(Outgoing message)
    {
        var target = message.Type == ChatChannelType.Global ? global.ID : message.Target;
        // The channel for everybody has its name only now.
        message.Message.ReceiverID = target;
        unanswered.Enqueue(message);
        network!.Send(new ChatMessage
        {
            Message = ChatHubMessageHelper.Write(message.Message), ChatType = message.Type, TargetPlayerIdentifier = target, IsNeededToSave = true,
        });
    }

    /// <summary>What was meant for another alliance stays unsaid.</summary>
    private void SendWaiting(ChatChannelType type)
    {
        foreach (var message in waiting.Where(message => message.Type == type).ToList())
        {
            waiting.Remove(message);
            if (type == ChatChannelType.Alliance && message.Target != alliance.ID) Answer(message, hasArrived: false);
            else Transmit(message);
        }
    }

    private void DropWaiting(ChatChannelType type)
    {
        foreach (var message in waiting.Where(message => message.Type == type)) Answer(message, hasArrived: false);
        waiting.RemoveAll(message => message.Type == type);
        early.RemoveAll(message => message.Type == type);
    }

    private void AnswerFirst(bool hasArrived)
    {
        if (unanswered.TryDequeue(out var message)) Answer(message, hasArrived);
    }

    private void Answer(Outgoing message, bool hasArrived) => Tell(chat => chat.OnMessageAnswered(message.Message, hasArrived));
}
