using Newtonsoft.Json;
using Quendrix.Model.Account;
using Quendrix.Model.Squad;

namespace Quendrix.Model.Reports;

/// <summary>One side of a match, as it was when it played.</summary>
public sealed class TeamData
{
    public UserData User { get; set; } = new();
    public ClubData Club { get; set; } = new();
    public SquadData Squad { get; set; } = new();

    /// <summary>How well each player played, from 5 to 10.</summary>
    public Dictionary<Guid, float> MatchRating { get; set; } = [];

    /// <summary>What training brought, by the name of the drill.</summary>
    public Dictionary<string, int> TrainBonus { get; set; } = [];

    [JsonIgnore]
    public bool IsValid => Club.ID != Guid.Empty && Squad.Players.Count > 0 && MatchRating.Count > 0;
}
