using Quendrix.Engine;
using Quendrix.Engine.Platform;
using Quendrix.Game.Chat.Hub;
using Quendrix.Game.Core;
using Quendrix.Model.Chat;

namespace Quendrix.Game.Chat.Talks;

/// <summary>What was said in a channel, and what the manager is about to say there. It goes on whether somebody looks or not.</summary>
public abstract class ChatTalk(string name)
{
    private const int Longest = 1000;

    private readonly List<ChatEntry> entries = [];
    private int watchers;

    /// <summary>Raised when something was said, has arrived or was read, and when one can write or can't any more.</summary>
    public event Action? Changed;

    /// <summary>The oldest first.</summary>
    public IReadOnlyList<ChatEntry> Entries => entries;

    /// <summary>Begun and not sent yet. It is still there when the game starts anew.</summary>
    public string Draft
    {
        get => Preferences.GetText(DraftKey);
        set
        {
            if (value.Length > 0) Preferences.Set(DraftKey, value);
            else Preferences.Delete(DraftKey);
        }
    }

    /// <summary>Said by others since the manager last looked here.</summary>
    public int Unread { get; private set; }

    /// <summary>Why nobody can write here now; null when he can.</summary>
    public abstract string? Obstacle { get; }

    /// <summary>What the empty field asks for.</summary>
    public abstract string Invitation { get; }

    /// <summary>What was said before is nothing new to the manager.</summary>
    protected virtual DateTime Beginning => DateTime.MinValue;

    protected static ChatHubManager Hub => ChatHubManager.Instance;

    private static Preferences Preferences => Stage.Current.Services.Preferences;

    protected virtual string DraftKey => $"chat_draft_{UserManager.Instance.ClubData!.ID}_{name}";

    private string ReadKey => $"chat_read_{UserManager.Instance.ClubData!.ID}_{name}";

    /// <summary>On a device where he has never looked here, what he wrote and read on others before he came is none of its news.</summary>
    private DateTime ReadUntil
    {
        get
        {
            var read = ReadTime(ReadKey) ?? ReadTime(FirstLoginKey) ?? DateTime.MinValue;
            return read > Beginning ? read : Beginning;
        }
    }

    private static string FirstLoginKey => $"chat_since_{UserManager.Instance.ClubData!.ID}";

    /// <summary>From the first time on that a manager is on this device, messages are new to him.</summary>
    internal static void RememberFirstLogin()
    {
        if (ReadTime(FirstLoginKey) is null) Preferences.Set(FirstLoginKey, $"{DataManager.Instance.ServerTime.Ticks}");
    }

    /// <summary>Sends a text, unless something speaks against it.</summary>
    /// <returns>The key of a text with the reason; null when it is on its way.</returns>
    public string? Say(string text)
    {
        text = text.Trim();
        if (ChatRules.WhyNot(text) is { } reason) return reason;
        Send(text);
        return null;
    }

    /// <summary>The manager looks here from now on, or does no more.</summary>
    public void Watch(bool looks)
    {
        watchers += looks ? 1 : -1;
        if (looks) MarkRead();
    }

    protected abstract void Send(string text);

    internal void Tell() => Changed?.Invoke();

    internal void Add(ChatHubMessageBase message)
    {
        if (entries.Exists(entry => entry.Message.IsSameAs(message))) return;
        var entry = new ChatEntry(message) { IsNew = true, HasArrived = Hub.IsOnItsWay(message) ? null : true };
        Append(entry);
        if (watchers > 0) MarkRead();
        else if (!entry.IsOwn) Unread++;
        Tell();
    }

    /// <summary>Takes over what the server remembers. Own messages that it never got stay.</summary>
    internal void Replace(IEnumerable<ChatHubMessageBase> history)
    {
        var unsent = entries.Where(static entry => entry.HasArrived != true).ToList();
        entries.Clear();
        foreach (var message in history.OrderBy(static message => message.Date)) Append(new ChatEntry(message));
        foreach (var entry in unsent.Where(entry => !entries.Exists(known => known.Message.IsSameAs(entry.Message)))) Append(entry);
        var readUntil = ReadUntil;
        Unread = entries.Count(entry => !entry.IsOwn && entry.Message.Date > readUntil);
        if (watchers > 0) MarkRead();
        Tell();
    }

    internal void Answer(ChatHubMessageBase message, bool hasArrived)
    {
        if (entries.Find(entry => entry.Message == message) is not { } entry) return;
        entry.HasArrived = hasArrived;
        Tell();
    }

    internal void Translate() => entries.ForEach(static entry => entry.Translate());

    internal void Clear()
    {
        entries.Clear();
        Unread = 0;
        Tell();
    }

    private static DateTime? ReadTime(string key) =>
        long.TryParse(Preferences.GetText(key), out var ticks) ? new DateTime(ticks, DateTimeKind.Utc) : null;

    private void Append(ChatEntry entry)
    {
        entry.IsFirstOfDay = entries.Count == 0 || entries[^1].Time.Date != entry.Time.Date;
        entries.Add(entry);
        if (entries.Count <= Longest) return;
        entries.RemoveAt(0);
        entries[0].IsFirstOfDay = true;
    }

    private void MarkRead()
    {
        if (entries.Count > 0) Preferences.Set(ReadKey, $"{entries.Max(static entry => entry.Message.Date).Ticks}");
        if (Unread == 0) return;
        Unread = 0;
        Tell();
    }
}
