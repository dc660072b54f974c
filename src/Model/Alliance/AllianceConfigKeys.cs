namespace Quendrix.Model.Alliance;

/// <summary>The names of the alliance settings.</summary>
public static class AllianceConfigKeys
{
    public const string minManagerLevel = "AllianceMinManagerLevel";
    public const string creatingFee = "AllianceCreatingFee";
    public const string penaltyPeriod = "AlliancePenaltyPeriod";
    public const string alliancePerChannel = "AlliancePerChannel";
    public const string minCharacterName = "AllianceMinCharacterName";
    public const string maxCharacterName = "AllianceMaxCharacterName";
    public const string tokenForChangeName = "AllianceTokenForChangeName";
    public const string recruitMessageLimit = "AllianceRecruitMessageLimit";
    public const string convertionRateOfFund = "AllianceConvertionRateOfFund";
    public const string donationRangeA = "AllianceDonationRangeA";
    public const string donationRangeB = "AllianceDonationRangeB";
    public const string donationRangeC = "AllianceDonationRangeC";
    public const string donationRangeD = "AllianceDonationRangeD";
    public const string channelPopulationPercentLow = "AlliancePopulationPercentLow";
    public const string channelPopulationPercentHigh = "AlliancePopulationPercentHigh";
    public const string activePeriod = "AllianceActivePeriod";
    public const string maxMessageHistory = "AllianceMaxMessageHistory";
    public const string defaultItemRequest = "AllianceDefaultItemRequest";
    public const string defaultItemGivenPerTime = "AllianceDefaultItemGivenPerTime";
    public const string defaultFavourEarnByItemGiven = "AllianceDefaultFavourEarnByItemGiven";
    public const string defaultWicketkeeper = "AllianceDefaultWicketkeeper";
    public const string defaultBatter = "AllianceDefaultBatter";
    public const string defaultBowler = "AllianceDefaultBowler";
    public const string defaultLineup = "AllianceDefaultLineup";
    public const string defaultSquad = "AllianceDefaultSquad";
    public const string defaultTeamMatch = "AllianceDefaultTeamMatch";
    public const string defaultMorningMatchStart = "AllianceDefaultMorningMatchStart";
    public const string defaultEveningMatchStart = "AllianceDefaultEveningMatchStart";
    public const string defaultMatchSlot = "AllianceDefaultMatchSlot";
    public const string matchDurationInMinute = "AllianceMatchDurationInMinute";
    public const string itemRequestNotificationKeepDay = "AllianceItemRequestNotificationKeepDay";
    public const string defaultNotificationKeepDay = "AllianceDefaultNotificationKeepDay";
    public const string itemExpiredDay = "AllianceItemExpiredDay";
    public const string giveItemPerDay = "AllianceGiveItemPerDay";
    public const string allianceDisableTimeBeforeMatchStartInMinute = "AllianceDisableTimeBeforeMatchStartInMinute";
}
