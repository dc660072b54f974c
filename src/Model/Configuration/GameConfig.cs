namespace Quendrix.Model.Configuration;

/// <summary>General limits, and what changes cost in tokens.</summary>
public struct GameConfig
{
    public int MaxPlayerInSquad;
    public int MinPlayerInSquad;
    public int TokenCostForChangePlayerDetail;
    public int TokenCostForChangeClubDetail;
    public int TokenCostForChangeMatchTime;
    public int TokenCostForChangeStadiumDetail;
    public int MaxInjuryDays;
    public DateTime ServerTime;
}
