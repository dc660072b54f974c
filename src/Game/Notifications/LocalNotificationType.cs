namespace Quendrix.Game.Notifications;

/// <summary>What there are reminders of. The numbers stand in the save file.</summary>
public enum LocalNotificationType
{
    None = 0,

    /// <summary>For developers.</summary>
    TestMessage = 1,
    LeagueNextMatch5Min = 2,
    LeagueNextMatch1Hour = 4,
    BuildingUpgradeDone = 5,
    PlayerContractExpire = 7,
    TutorialInactive10Min = 9,
    TutorialInactive24Hour = 10,
    RewardNotEnterGameForOneDay = 11,
    RewardTrain4TimesButQuit = 12,
    CupQuitWithoutPlayToday = 13,
    AllianceLeagueJoinLeague = 14,
    AllianceLeagueSquadLineUp = 15,
    AllianceLeagueSemiFinal = 16,
    AllianceLeagueFinal = 17,
}
