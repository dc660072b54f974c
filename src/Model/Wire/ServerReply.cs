using Newtonsoft.Json;
using Quendrix.Model.Account;
using Quendrix.Model.Players;
using Quendrix.Model.Rewards;
using Quendrix.Model.Squad;

namespace Quendrix.Model.Wire;

/// <summary>
/// What the server answers. An action with more to say has a record of its own, whose members are the reply's keys; those that
/// can't be null are needed, and a reply without one counts as failed. What stands here comes with many replies, and the game
/// takes it over before it looks at the rest.
/// </summary>
[JsonObject(ItemNullValueHandling = NullValueHandling.Ignore)]
public record ServerReply
{
    /// <summary>What the club owns now.</summary>
    public InAppItemCounts? CurrentInAppItem { get; init; }

    public UserData? UserData { get; init; }

    public ClubData? ClubData { get; init; }

    /// <summary>The club's league squad.</summary>
    public SquadData? CricketSquadData { get; init; }

    /// <summary>Those of its players that have changed.</summary>
    public List<PlayerData>? CricketPlayerList { get; init; }

    /// <summary>After a purchase or a sale.</summary>
    public int? TokenLeft { get; init; }

    public int[]? UnlockedAchievement { get; init; }

    public Dictionary<int, int>? AchievementProgress { get; init; }

    /// <summary>The manager's tasks that moved on.</summary>
    public List<ManagerLevelProgressResult>? ManagerLevelProgressResult { get; init; }

    /// <summary>When he has gained experience.</summary>
    public ManagerLevelInfo? ManagerLevelInfo { get; init; }

    /// <summary>The names of friends who have helped to build.</summary>
    public List<string>? Helpers { get; init; }

    /// <summary>Why the server refused: the key of a text, or plain words.</summary>
    public string? Error { get; init; }

    /// <summary>Whether the server did as asked. A reply with a flag of its own, such as "ClaimedSuccess", answers with that.</summary>
    [JsonIgnore]
    public virtual bool IsDone => true;
}
