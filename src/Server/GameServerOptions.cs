using Quendrix.Server.Transport;

namespace Quendrix.Server;

/// <summary>Where and how a <see cref="GameServer"/> runs.</summary>
public sealed class GameServerOptions
{
    /// <summary>Holds the database; made when missing. One server at a time.</summary>
    public required string Folder { get; init; }

    /// <summary>Decides which leagues, clubs and players come next. The same seed makes the same world.</summary>
    public int Seed { get; init; } = Random.Shared.Next();

    public TimeProvider Clock { get; init; } = TimeProvider.System;

    /// <summary>Which games may play here.</summary>
    public string Version { get; init; } = GameServer.Version;

    /// <summary>Known to the games that play here: claims of gifts are sealed with it.</summary>
    public string PassPhrase { get; init; } = "";

    /// <summary>Zero takes any free port.</summary>
    public int SocketPort { get; init; }

    /// <summary>Zero takes any free port.</summary>
    public int HttpPort { get; init; }

    /// <summary>Games that can be there at once, and as many chats. Together they take most of the files that the system allows.</summary>
    public int Places { get; init; } = Math.Clamp(OpenFiles.CountLeft() / 5 * 2, 1, 10_000);

    /// <summary>Lets developers start and end seasons, move matches and the time, and look into the chat.</summary>
    public bool DebugCalls { get; init; }

    public Action<string> Log { get; init; } = text => System.Diagnostics.Trace.WriteLine(text);
}
