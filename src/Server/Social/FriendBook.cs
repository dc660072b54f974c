using Quendrix.Server.Data;

namespace Quendrix.Server.Social;

/// <summary>What a manager and others want of each other, beside the lists of his club.</summary>
[Kind("FriendBook")]
public sealed class FriendBook
{
    /// <summary>Whom he has asked to be friends, and when. They haven't answered.</summary>
    public Dictionary<Guid, DateTime> Asked { get; set; } = [];

    /// <summary>Clubs of the computer's that have asked already. They do so once.</summary>
    public HashSet<Guid> Heard { get; set; } = [];

    /// <summary>Up to when the computer's clubs have asked and answered: when he was last there, give or take some minutes.</summary>
    public DateTime Settled { get; set; }

    /// <summary>Somebody else has changed the club's lists, and the manager's game doesn't know it.</summary>
    public bool HasNews { get; set; }
}
