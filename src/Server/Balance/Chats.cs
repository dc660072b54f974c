using Quendrix.Model.Alliance;

namespace Quendrix.Server.Balance;

/// <summary>How much is said, heard and remembered in the chat.</summary>
public static class Chats
{
    /// <summary>Members of one channel for everybody. The next ones get another.</summary>
    public const int LargestChannel = 1000;

    /// <summary>A package holds no more messages than this.</summary>
    public const int Package = 20;

    /// <summary>What somebody gets to see of all talks with his friends.</summary>
    public const int LongestReunion = 1000;

    /// <summary>One club can be there from so many places at once. The oldest of more is closed.</summary>
    public const int Places = 5;

    /// <summary>So much can be said at once, and this much each second after that.</summary>
    public const int Breath = 20;
    public const int PerSecond = 4;

    /// <summary>Managers of the computer's stay this long when they have looked after their clubs.</summary>
    public static readonly TimeSpan Stay = TimeSpan.FromHours(3);

    /// <summary>A ticket opens a connection only so long.</summary>
    public static readonly TimeSpan Ticket = TimeSpan.FromMinutes(1);

    /// <summary>Messages that a channel remembers.</summary>
    public static int LongestHistory => AllianceRules.Settings[AllianceConfigKeys.maxMessageHistory];
}
