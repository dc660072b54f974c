namespace Quendrix.Model.Rewards;

/// <summary>What the assistant asks a manager to do.</summary>
public enum AssistantActivityType
{
    LevelUp,
    VisitYourClub,
    HoldTrainingSession1Time,
    HoldTrainingSession2Time,
    HoldTrainingSession3Time,
    HoldTrainingSession4Time,
    ReceiveTrainingReward,
    WatchLeagueMatch,
    ClaimCupReward1Time,
    ClaimCupReward2Time,
    ClaimCupReward3Time,
    ClaimCupReward15Time,
    UpgradeBuilding,
}
