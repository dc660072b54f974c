namespace Quendrix.Model.Rewards;

/// <summary>The families of goals; progress is counted for each.</summary>
public enum AchievementType
{
    None,
    Winner,
    Trainer,
    Scout,
    Champion,
    Entertainer,
    Showstopper,
    Architect,
    FullHouse,
    Prepared,
    TopForm,
    Domination,
    Defender,
    Unstoppable,
    StreakBuster,
    Responsible,
    Quendrix,
    Undefeated,
    Aggressive,
    FlyAway,
    Destroyer,
    ArmyOfTwo,
    Agency,
    Hero,
    Competitive,
    WorldFamous,
    Monumental,
    MasterAchitect,
}
