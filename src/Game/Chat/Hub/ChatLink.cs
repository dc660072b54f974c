using Newtonsoft.Json;
using Quendrix.Engine;
using Quendrix.Model.Chat;

namespace Quendrix.Game.Chat.Hub;

/// <summary>How far the way to one channel is. It is there once all of the channel's history has come, which comes in parts.</summary>
internal sealed class ChatLink
{
    private readonly Dictionary<int, List<ChatMessageModel>> packages = [];
    private int? expected;

    public ChatHubManager.ConnectionStatus Status { get; private set; }

    /// <summary>The channel; empty until the server has named it.</summary>
    public string ID { get; private set; } = "";

    public void Begin(string id = "")
    {
        Clear();
        (Status, ID) = (ChatHubManager.ConnectionStatus.TryToConnect, id);
    }

    public void Clear()
    {
        (Status, ID, expected) = (ChatHubManager.ConnectionStatus.NotConnected, "", null);
        packages.Clear();
    }

    /// <returns>The whole history, if that was all; null while more is to come.</returns>
    public List<ChatHubMessageBase>? Expect(string id, int count)
    {
        (ID, expected) = (id, count);
        return Finish();
    }

    /// <summary>A part that comes twice counts once.</summary>
    public List<ChatHubMessageBase>? Take(int index, string? json)
    {
        packages[index] = Read(json);
        return Finish();
    }

    /// <summary>One that can't be read is empty: the others are worth showing.</summary>
    private static List<ChatMessageModel> Read(string? json)
    {
        try
        {
            return JsonConvert.DeserializeObject<ChatHistoryPackage>(json ?? "")?.ChatHistories ?? [];
        }
        catch (JsonException exception)
        {
            Log.Warning($"ChatHubManager: a part of the history can't be read: {exception.Message}");
            return [];
        }
    }

    private List<ChatHubMessageBase>? Finish()
    {
        if (Status != ChatHubManager.ConnectionStatus.TryToConnect || expected is not { } count || packages.Count < count) return null;
        Status = ChatHubManager.ConnectionStatus.Connected;
        var messages = new List<ChatHubMessageBase>();
        foreach (var entry in packages.Where(package => package.Key < count).OrderBy(static package => package.Key).SelectMany(static package => package.Value))
            if (ChatHubMessageHelper.TryGetChatHubMessageBase(entry.Message, out var message)) messages.Add(message);
        packages.Clear();
        return messages;
    }
}
