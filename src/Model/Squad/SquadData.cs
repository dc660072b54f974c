using Quendrix.Model.Players;

namespace Quendrix.Model.Squad;

/// <summary>One cricket squad, as server and game exchange it.</summary>
public sealed partial class SquadData
{
    public Guid ID;

    /// <summary>Changes with each save where several managers share a squad.</summary>
    public int Revision;
    public Dictionary<Guid, Guid> Tactics = [];

    /// <summary>The name of the chosen option by the tactic's id.</summary>
    public Dictionary<Guid, string> NewTactics = [];
    public List<PlayerData> Players = [];

    /// <summary>One entry a player: line-up, substitutes and reserves.</summary>
    public List<UnitLineUp> LineUp = [];

    /// <summary>The batting order.</summary>
    public List<Guid> Batters = [];

    /// <summary>The bowler of each of the twenty overs.</summary>
    public List<Guid> Bolwers = [];
    public List<Guid> WicketKeepers = [];

    /// <summary>Trainings done today.</summary>
    public int TrainingCount;
    public bool TrainingRewardReadyToClaimed;

    public float TotalCAForLineup;
    public float TotalCAForAllPlayers;
    public float AverageCAForLineup;
    public float AverageCAForAllPlayers;

    /// <summary>The squad's quality in percent.</summary>
    public float CAScore;
    public int CAStar;
    public long ManagerFame;
    public long SquadFame;

    public DateTime LastUpdatedCondition;
    public TimeSpan NextUpdatedCondition;
}
