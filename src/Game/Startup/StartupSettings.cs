using Quendrix.Game.Net;

namespace Quendrix.Game.Startup;

/// <summary>What the program decides before the game begins. It holds for every restart.</summary>
public sealed record StartupSettings
{
    /// <summary>
    /// Asked at each start of the game; it may have to start a server first. An <see cref="InvalidDataException"/> says that the
    /// server's world is damaged, and that asking again begins a new one, a <see cref="NotSupportedException"/> that a newer game has written it.
    /// </summary>
    public required Func<Task<ServerAddress>> FindServer { get; init; }

    /// <summary>Servers say which versions may play there. Asked when there is one; without an answer it is the program's own.</summary>
    public Func<string>? FindVersion { get; init; }

    /// <summary>The server's, with which claims of gifts are sealed.</summary>
    public string PassPhrase { get; init; } = "";

    /// <summary>Shows the developers' tools.</summary>
    public bool IsForDevelopers { get; init; }

    public ServerSelect ServerSelect { get; init; } = ServerSelect.Production;
}
