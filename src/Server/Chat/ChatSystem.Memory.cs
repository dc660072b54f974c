using Quendrix.Model.Chat;
using Quendrix.Model.Chat.Wire;
using Quendrix.Server.Alliance;
using Quendrix.Server.Data;

namespace Quendrix.Server.Chat;

/// <summary>
/// Brings what was said to the disk, and to the members what others have put into their histories: the server itself, and managers of the
/// computer's. That happens each second while somebody is there.
/// </summary>
partial class ChatSystem
{
    /// <summary>The games look anew at their alliance then.</summary>
    private static readonly string RefreshAlliance =
        ChatHubMessageHelper.Write(new ChatHubAllianceNotification { NotificationType = ChatHubNotificationType.RefreshAlliancePage });

    private static readonly TimeSpan Pause = TimeSpan.FromSeconds(1);
    private static readonly TimeSpan LongPause = TimeSpan.FromMinutes(1);

    /// <summary>In a lively talk messages go to the disk together, which costs a fraction.</summary>
    private static readonly TimeSpan Gathering = TimeSpan.FromMilliseconds(50);

    private readonly CancellationTokenSource closing = new();

    /// <summary>For whoever has spoken, in their order.</summary>
    private readonly List<(Player_Chat Speaker, bool HasArrived)> answers = [];
    private bool isGathering;
    private bool keepsTime;
    private long lastLook;

    /// <summary>One message after a while is stored at once.</summary>
    private void Keep(ChatChannel channel, ChatMessageModel message)
    {
        channel.Unsaved.Add(message);
        if (isGathering) return;
        isGathering = true;
        SaveAll();
        _ = Gather();
    }

    private async Task Gather()
    {
        while (isGathering)
        {
            await Task.Delay(Gathering, closing.Token).ConfigureAwait(ConfigureAwaitOptions.ForceYielding | ConfigureAwaitOptions.SuppressThrowing);
            lock (gate)
            {
                isGathering = !isClosed && channels.Values.Any(static channel => channel.Unsaved.Count > 0);
                if (isGathering) SaveAll();
            }
        }
    }

    private void SaveAll() => Try(() => Settle(channels.Values.Where(static channel => channel.Unsaved.Count > 0)));

    /// <summary>Tells a game whether its message has arrived; once it is stored, and not before.</summary>
    private void Answer(Player_Chat speaker, bool hasArrived)
    {
        answers.Add((speaker, hasArrived));
        SendAnswers();
    }

    private void SendAnswers() => answers.RemoveAll(static answer =>
    {
        if (answer.Speaker.Channels.Any(channel => channel.Unsaved.Exists(message => message.MemberID == answer.Speaker.Club))) return false;
        answer.Speaker.Send(new ChatResponse { IsSendMessageSuccess = answer.HasArrived });
        return true;
    });

    private void Settle(IEnumerable<ChatChannel> some)
    {
        var settled = some.ToList();
        if (settled.Count == 0) return;
        var news = store.Run(work => settled.ConvertAll(channel => Settle(work, channel)));
        foreach (var (channel, (said, heard, changes, isAwaited)) in settled.Zip(news))
        {
            channel.Unsaved.Clear();
            var hasChanged = channel.KnownChanges is { } known && known != changes;
            (channel.Heard, channel.KnownChanges, channel.IsAwaited) = (heard, changes, isAwaited);
            if (hasChanged) DropStrangers(channel);
            foreach (var message in said) Send(channel, message);
            if (hasChanged) Send(channel, RefreshAlliance);
        }
        SendAnswers();
    }

    private static void Send(ChatChannel channel, string message) =>
        channel.Send(WireFormat.Write(new ChatMessage { Message = message, ChatType = channel.Type, TargetPlayerIdentifier = channel.ID.ToString() }));

    private static (List<string> Said, long Heard, long Changes, bool IsAwaited) Settle(Work work, ChatChannel channel)
    {
        var history = work.GetOrAdd<ChatHistory>(channel.ID);
        history.Settle(work.Now);
        List<string> said = channel.Heard is { } heard ? [.. history.Since(heard).Select(static message => message.Message)] : [];
        if (channel.KnownChanges is { } known)
            said.AddRange(history.Gifts.Where(gift => gift.Key > known).OrderBy(static gift => gift.Key).Select(static gift => gift.Value));
        foreach (var message in channel.Unsaved)
        {
            history.Add(message);
            work.Attempt($"The answer to {message.MemberID} in {channel.ID}", () => Answers.Prepare(work, channel, history, message));
        }
        return (said, history.Said, history.Changes, history.Coming.Count > 0);
    }

    private void KeepTime()
    {
        if (keepsTime) return;
        keepsTime = true;
        _ = Watch();
    }

    private async Task Watch()
    {
        while (true)
        {
            // A clock that jumps over days must not be followed second by second.
            await Task.Delay(Pause, options.Clock, closing.Token).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
            // A clock may end the pause on the thread that reads it. If that has the store, it would wait for itself.
            await Task.Yield();
            lock (gate)
            {
                if (isClosed || people.Count == 0)
                {
                    keepsTime = false;
                    return;
                }
                Try(Look);
            }
        }
    }

    private void Look()
    {
        if (lastLook == 0 || options.Clock.GetElapsedTime(lastLook) >= LongPause)
        {
            lastLook = options.Clock.GetTimestamp();
            WatchNeighbours();
            foreach (var (club, allowance) in allowances)
                if (allowance.IsWhole(options.Clock)) allowances.Remove(club);
            store.Run(work =>
            {
                // Members of the computer's act when somebody looks.
                foreach (var channel in channels.Values.Where(static channel => channel.Type == ChatChannelType.Alliance))
                    Alliances.Find(work, channel.ID);
                foreach (var channel in channels.Values)
                    work.Attempt($"The gossip in {channel.ID}", () => Gossip.Prepare(work, channel, channel.Members.ConvertAll(static member => member.Club)));
            });
        }
        Settle(channels.Values.Where(static channel => channel is { Type: not ChatChannelType.Direct } or { IsAwaited: true } or { Unsaved.Count: > 0 }));
    }
}
