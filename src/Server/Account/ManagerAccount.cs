using Newtonsoft.Json;
using Quendrix.Model.Account;
using Quendrix.Server.Data;

namespace Quendrix.Server.Account;

/// <summary>A manager as the server knows him: what he sees of himself, and what only the server keeps.</summary>
[Kind("Account")]
public sealed class ManagerAccount
{
    public UserData User { get; set; } = new();
    public Guid ClubId { get; set; }

    /// <summary>The hash of the device that logs in without a word; the device's own id opens the account.</summary>
    public string Device { get; set; } = "";
    public string Facebook { get; set; } = "";

    /// <summary>How often the account moved to another device. Each time it gets a new recovery word.</summary>
    public int Recoveries { get; set; }

    /// <summary>The first login of the last day on which there was one.</summary>
    public DateTime LastVisit { get; set; }

    /// <summary>The last moment at which he was there, give or take half a minute. Accounts of old don't know it; see <see cref="SeenAt"/>.</summary>
    public DateTime LastSeen { get; set; }

    [JsonIgnore]
    public DateTime SeenAt => LastSeen > LastVisit ? LastSeen : LastVisit;

    /// <summary>Login rewards claimed so far.</summary>
    public int DailyRewards { get; set; }
    public DateTime LastDailyReward { get; set; }

    /// <summary>His cash, tokens or packs have changed, and his game doesn't know yet.</summary>
    public bool HasNewItems { get; set; }

    /// <summary>His ground or his cabinet has changed, and his game doesn't know yet.</summary>
    public bool HasClubNews { get; set; }

    /// <summary>He has played the tutorial, and somebody wants to join him for nothing.</summary>
    public bool HasFan { get; set; }
}
