using static Quendrix.Model.Alliance.AllianceConfigKeys;

namespace Quendrix.Model.Alliance;

/// <summary>Reads the alliance settings by what they mean.</summary>
public sealed class AllianceConfigHelper(IReadOnlyDictionary<string, int> settings)
{
    public int GetMinManagerLevel() => Get(minManagerLevel);
    public int GetCreateFee() => Get(creatingFee);
    public int GetPenaltyPeriod() => Get(penaltyPeriod);
    public int GetMaxAlliancePerChannel() => Get(alliancePerChannel);
    public int GetMinCharacterName() => Get(minCharacterName);
    public int GetMaxCharacterName() => Get(maxCharacterName);
    public int GetTokenForChangeName() => Get(tokenForChangeName);
    public int GetRecruitMessageLimit() => Get(recruitMessageLimit);
    public int GetConvertionRateOfFund() => Get(convertionRateOfFund);
    public int GetDonationRangeA() => Get(donationRangeA);
    public int GetDonationRangeB() => Get(donationRangeB);
    public int GetDonationRangeC() => Get(donationRangeC);
    public int GetDonationRangeD() => Get(donationRangeD);
    public int GetChannelPopulationPercentLow() => Get(channelPopulationPercentLow);
    public int GetChannelPopulationPercentHigh() => Get(channelPopulationPercentHigh);
    public int GetActivePeriod() => Get(activePeriod);
    public int GetMaxMessageHistory() => Get(maxMessageHistory);
    public int GetDefaultItemRequestAmount() => Get(defaultItemRequest);
    public int GetDefaultItemGivenPerTime() => Get(defaultItemGivenPerTime);
    public int GetDefaultFavourEarnByItemGiven() => Get(defaultFavourEarnByItemGiven);
    public int GetDefaultTeamMatch() => Get(defaultTeamMatch);
    public int GetDefaultMorningMatchStart() => Get(defaultMorningMatchStart);
    public int GetDefaultEveningMatchStart() => Get(defaultEveningMatchStart);
    public int GetDefaultMatchSlot() => Get(defaultMatchSlot);
    public int GetMatchDurationInMinute() => Get(matchDurationInMinute);
    public int GetItemRequestNotificationKeepDay() => Get(itemRequestNotificationKeepDay);
    public int GetDefaultNotificationKeepDay() => Get(defaultNotificationKeepDay);
    public int GetItemExpiredDay() => Get(itemExpiredDay);
    public int GetGiveItemPerDay() => Get(giveItemPerDay);
    public int GetAllianceDisableTimeBeforeMatchStartInMinute() => Get(allianceDisableTimeBeforeMatchStartInMinute);

    private int Get(string key) => settings.GetValueOrDefault(key);
}
