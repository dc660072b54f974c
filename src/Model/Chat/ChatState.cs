using Quendrix.Model.Wire;

namespace Quendrix.Model.Chat;

/// <summary>Who is connected to the chat, and which channels are open. For developers.</summary>
public sealed record ChatState(int OnlinePlayers, List<ChatState.Channel> Channels) : ServerReply
{
    public string Describe() => $"online player : {OnlinePlayers}\n" + string.Join('\n', Channels.Select(static channel =>
        $"{channel.Type} {channel.Id}: {channel.Members.Count} members, {channel.Messages} messages\n    {string.Join(", ", channel.Members)}"));

    /// <param name="Members">The clubs' names.</param>
    /// <param name="Messages">How many are kept. What they say is nobody else's business.</param>
    public sealed record Channel(Guid Id, string Type, List<string> Members, int Messages);
}
