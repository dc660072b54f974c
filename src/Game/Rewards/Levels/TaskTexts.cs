using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Ground;
using Quendrix.Model.Rewards;
using static Quendrix.Model.Rewards.AssistantActivityType;

namespace Quendrix.Game.Rewards.Levels;

/// <summary>How tasks of the assistant are shown, and where they are done.</summary>
internal static class TaskTexts
{
    /// <summary>A manager who has missed the match reads its report, which stands on the home page.</summary>
    private static bool HasPlayedToday =>
        MatchDataManager.Instance.LastMatchPlayed is { } last && last.ID != Guid.Empty && DataManager.Instance.ServerTime - last.Time < TimeSpan.FromDays(1);

    /// <summary>Today's task of the same kind may stand beside an older one whose reward waits.</summary>
    public static string Describe(ManagerLevelActivityItem task) => task.IsOld ? Localize("task_earlier", NameOf(task)) : NameOf(task);

    private static string NameOf(ManagerLevelActivityItem task) => task.Type switch
    {
        >= HoldTrainingSession1Time and <= HoldTrainingSession4Time => Count("HoldTrainingSession", task.RequiredNum),
        >= ClaimCupReward1Time and <= ClaimCupReward15Time => Count("ClaimCupReward", task.RequiredNum),
        UpgradeBuilding when ManagerLevelUtils.GetUpgradeBuildingProgressFromDescription(task.Desc) is var (facility, level) =>
            Localize("task_build", Localize($"{facility}"), level),
        LevelUp => Localize("LevelUp", ManagerLevelUtils.GetLevelUpProgressFromDescription(task.Desc)),
        _ => Localize(task.Type.ToString()),
    };

    public static string PictureOf(AssistantActivityType type) => type switch
    {
        LevelUp => "icon_xp",
        VisitYourClub => "task_visit",
        ReceiveTrainingReward => "task_sponsor",
        WatchLeagueMatch => "task_match",
        UpgradeBuilding => "task_building",
        >= HoldTrainingSession1Time and <= HoldTrainingSession4Time => "task_training",
        _ => "trophy",
    };

    /// <summary>Null for what can't be done by going somewhere.</summary>
    public static string? PageOf(AssistantActivityType type) => type switch
    {
        VisitYourClub => Page.Club,
        >= HoldTrainingSession1Time and <= ReceiveTrainingReward => Page.Training,
        >= ClaimCupReward1Time and <= ClaimCupReward15Time => Page.Cup,
        UpgradeBuilding => Page.Ground,
        WatchLeagueMatch when HasPlayedToday => Page.Home,
        _ => null,
    };

    /// <summary>The one that is to be raised. Some stand in the stadium, where one wouldn't look for them.</summary>
    public static FacilityType? BuildingOf(ManagerLevelActivityItem task) =>
        task.Type == UpgradeBuilding ? ManagerLevelUtils.GetUpgradeBuildingProgressFromDescription(task.Desc).Facility : null;

    private static string Count(string key, int times) => times == 1 ? Localize($"{key}Once") : Localize(key, times);
}
