using Newtonsoft.Json;

namespace Quendrix.Model.Reports;

/// <summary>What a match brought a club.</summary>
public sealed class MatchReward
{
    public Guid ID { get; set; }
    public Guid ClubID { get; set; }

    /// <summary>What came in, in thousands.</summary>
    public decimal Money { get; set; }

    /// <summary>Wages and bonuses, which were paid out of it.</summary>
    public decimal Costs { get; set; }
    public int HealthPack { get; set; }
    public int RestPack { get; set; }
    public int MoralePack { get; set; }
    public int TokenForWinMatch { get; set; }
    public int TokenForHomeTeam { get; set; }
    public int TokenForPlayedMatch { get; set; }

    /// <summary>Who came to see the match.</summary>
    public int Fans { get; set; }

    /// <summary>Who would have come.</summary>
    public int ActualFans { get; set; }

    [JsonIgnore]
    public int Tokens => TokenForHomeTeam + TokenForPlayedMatch + TokenForWinMatch;

    [JsonIgnore]
    public bool IsValid => ID != Guid.Empty && ClubID != Guid.Empty;
}
