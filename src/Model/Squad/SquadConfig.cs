namespace Quendrix.Model.Squad;

public sealed class SquadConfig
{
    public int TotalLineupPlayer { get; set; }
    public int TotalSubstitution { get; set; }
    public int MaxRegularOutField { get; set; }
    public int MaxPowerPlayOutField { get; set; }
    public int DefaultBestPlayerInSquad { get; set; }
    public int MinPlayerFame { get; set; }
    public int MaxPlayerFame { get; set; }
    public int MinBestPlayerFame { get; set; }
    public int MaxBestPlayerFame { get; set; }

    /// <summary>Hours between two updates of the players' condition.</summary>
    public int ConditionAddForPeriod { get; set; }

    /// <summary>Condition that such an update gives back.</summary>
    public int ConditionRegain { get; set; }
}
