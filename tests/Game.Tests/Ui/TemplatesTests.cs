/*
 * Guards the link between popups and their templates, which are looked up by a plain string. One
 * test starts from the names in PopupList, leaving out those in NotBuiltYet; the other starts from
 * the popup classes themselves, found by reflection. Both only ask Templates.Has and open nothing.
 * The exemption counts for the first test alone, so a concrete popup class needs its template even
 * while its name is still on the list.
 */
using System.Reflection;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;

namespace Quendrix.Game.Tests.Ui;

public sealed class TemplatesTests
{
    /// <summary>Popups of features that aren't built yet. Whoever builds one takes it from here.</summary>
    private static readonly string[] NotBuiltYet =
    [
        "AchievementSettingPopup",
        "AchievementUnlockPopup",
        "AdjustPositionPopup",
        "AllianceComparePopup",
        "AllianceLeagueDetailPopup",
        "BuyEmblemPopup",
        "BuyJerseyPopup",
        "ChallengedMatchRecordPopup",
        "ChatPopup",
        "ClaimRewardListPopup",
        "ClaimedRewardPopup",
        "ClubComparePopup",
        "ClubShopSponsorRewardPopup",
        "ClubTierPopup",
        "CompensatePopup",
        "ConfirmCreateAlliancePopup",
        "ConfirmSelectNominatePlayerPopup",
        "CupConfirmPopup",
        "CupDailyRewardPopup",
        "CupInjuredPlayerPopup",
        "CupLeaderBoardPopup",
        "CupMatchingAnimationPopup",
        "CupResultPopup",
        "CupTiredPlayerPopup",
        "CupWinLosePopup",
        "DebugPopup",
        "DiscordRewardPopup",
        "EmblemEditorPopup",
        "EmblemGetPopup",
        "EventPackAdsPopup",
        "FinishedTutorialPopup",
        "FormationPopup",
        "GlobalLeaderboardPopup",
        "GrantingRewardPopup",
        "InventoryClaimGiftPopup",
        "ItemPackPopup",
        "JerseyEditorPopup",
        "JerseyGetPopup",
        "LeagueMatchDuringCupPopup",
        "LeagueRulePopup",
        "LoadingPopup",
        "ManagerLevelUpPopup",
        "MatchEndedPopup",
        "MatchPreviewPopup",
        "MatchReportNewPopup",
        "MatchReportPopup",
        "NewYearPopup",
        "NominateOneMorePlayerPopup",
        "NotEnoughTokenPopup",
        "OnboardingSkipTutorialPopup",
        "PlayerSignedPopup",
        "PlayerUpgradePopup",
        "PlayerViewPopup",
        "PlayoffsBracketPopup",
        "RateUsImprovementPopup",
        "RateUsPopup",
        "RateUsResultPopup",
        "RefreshTransferPlayerPopup",
        "RewardItemPopup",
        "SelectEmblemPopup",
        "SelectJerseyPopup",
        "SellPopup",
        "SendThanksPopup",
        "SpecialPacksPopup",
        "StadiumNameEditPopup",
        "StarterPackAdsPopup",
        "TimePickerPopup",
        "TiredPlayerPopup",
        "TokenPackPopup",
        "TrainingReportPopup",
        "TrainingRewardPopup",
        "UpgradeBuildingPopup",
        "WeekendPackAdsPopup",
    ];

    /// <summary>
    /// GetFields without flags gives the public fields, and GetValue(null) with the cast works only
    /// while these are static strings. Except compares exact names: one that is taken off
    /// NotBuiltYet becomes a test case of its own, and one that PopupList doesn't have is ignored
    /// without a word.
    /// </summary>
    public static TheoryData<string> Names =>
        [.. typeof(PopupList).GetFields().Select(static name => (string)name.GetValue(null)!).Except(NotBuiltYet)];

    [Theory]
    [MemberData(nameof(Names))]
    public void Every_popup_has_a_template(string name) => Assert.True(Templates.Has(name), $"There is no template named {name}.");

    [Fact]
    public void Every_popup_is_known_by_its_name()
    {
        // IsSubclassOf leaves out BasePopup itself but takes indirect descendants, so shared
        // abstract bases have to be filtered out separately.
        var popups = typeof(BasePopup).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(BasePopup)) && !type.IsAbstract);
        // Assert.All goes on after a failure, so one run reports all the classes without a
        // template.
        Assert.All(popups, static type => Assert.True(Templates.Has(type.Name), $"There is no template named {type.Name}."));
    }
}
