using Newtonsoft.Json;

namespace Quendrix.Model.Alliance;

/// <summary>What a member has done for its alliance, and has got for it.</summary>
public sealed class AllianceMemberData
{
    public Guid ClubID { get; set; }

    /// <summary>What the alliance shop takes.</summary>
    public int Favour { get; set; }

    /// <summary>All that it has donated, in thousands.</summary>
    public int FundGiving { get; set; }

    /// <summary>What it has donated this week, in thousands.</summary>
    public int FundWeekly { get; set; }

    /// <summary>Packs given to other members on the day of <see cref="GiveItemTime"/>.</summary>
    public int GiveItemCount { get; set; }
    public DateTime GiveItemTime { get; set; }

    public bool ParticipateAllianceLeague { get; set; }
    public AllianceTournamentRewardModel TournamentReward { get; set; } = new();

    /// <summary>Orange hats not claimed yet.</summary>
    public int OrangeTrophyRewardRecieved { get; set; }

    /// <summary>Purple hats not claimed yet.</summary>
    public int PurpleTrophyRewardRecieved { get; set; }

    /// <summary>Something that the alliance league has brought waits to be claimed.</summary>
    [JsonIgnore]
    public bool HasLeagueReward => TournamentReward.HasRewardToClaim || OrangeTrophyRewardRecieved > 0 || PurpleTrophyRewardRecieved > 0;
}
