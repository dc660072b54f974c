using Quendrix.Engine.Platform;
using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Game.Home.TopBar;
using Quendrix.Game.Tutorial;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Home.Menu;

/// <summary>Badges on the buttons of pages on which something waits.</summary>
partial class MainMenu
{
    // What the manager has seen already, on this device.
    private const string NotificationClubId = "NotificationClubId";
    private const string GroundBuildingEndTime = "GroundBuildingEndTime";
    private const string MaxUnlockedManagerLevel = "MaxUnlockedManagerLevel";

    private readonly Dictionary<string, PageNews> news = [];
    private Routine? updateNotificationCoroutine;

    /// <summary>Rewards that wait on the manager's page; null until someone has asked.</summary>
    public int? UnclaimedRewardNum
    {
        get;
        set
        {
            field = value;
            UpdateNotifications();
        }
    }

    private Preferences Seen => Stage!.Services.Preferences;

    /// <summary>Has the badges worked out anew. Call it when something that they show has changed.</summary>
    /// <param name="timeToWait">Replaces the time of an earlier call that still waits.</param>
    public void UpdateNotifications(TimeSpan timeToWait = default)
    {
        updateNotificationCoroutine?.Stop();
        updateNotificationCoroutine = Run(UpdateLater(timeToWait));
    }

    internal PageNews? NewsOf(string page) => news.TryGetValue(page, out var found) ? found : null;

    protected override void OnStarted()
    {
        var club = UserManager.Instance.ClubData!.ID.ToString();
        if (Seen.GetText(NotificationClubId) != club)
        {
            Seen.Set(NotificationClubId, club);
            Seen.Delete(GroundBuildingEndTime);
            Seen.Delete(MaxUnlockedManagerLevel);
        }
        UpdateNotifications();
    }

    public void ShowModel() => UpdateNotifications();

    private IEnumerator<Wait> UpdateLater(TimeSpan timeToWait)
    {
        yield return Wait.RealSeconds(timeToWait.TotalSeconds);
        yield return Wait.Until(static () => TutorialManager.Instance.IsTutorialCompleted);
        var found = new ClubNews(DataManager.Instance.ServerTime);
        Collect(found);
        panel.Refresh();
        ShowInTopBar(found);
        if (found.NextRecovery is { } time) UpdateNotifications(time);
    }

    private void Collect(ClubNews found)
    {
        news.Clear();
        if (found.SquadNeedsCare) news[Page.Squad] = PageNews.Warning;
        if (found.TrainingsLeft > 0) news[Page.Training] = PageNews.Of(found.TrainingsLeft);
        else if (found.HasTrainingReward) news[Page.Training] = PageNews.Warning;
        if (found.HasCupReward) news[Page.Cup] = PageNews.Warning;
        if (UnclaimedRewardNum > 0) news[Page.Manager] = PageNews.Of(UnclaimedRewardNum.Value);
        else if (!pages.ContainsKey(Page.Manager)) news[Page.Manager] = PageNews.Invitation;
        if (found.BuildingDone is { } done && Seen.GetText(GroundBuildingEndTime) != DateTimeHelper.ConvertToString(done))
            news[Page.Ground] = PageNews.Warning;
        if (found.UnlockedShopLevel > Seen.GetNumber(MaxUnlockedManagerLevel)) news[Page.ClubShop] = PageNews.Warning;
        if (found.HasAllianceReward) news[Page.Alliance] = PageNews.OfAlliance;
        // Nobody can do anything about those yet.
        foreach (var page in news.Keys.Where(page => !IsBuilt(page)).ToArray()) news.Remove(page);
    }

    private void ShowInTopBar(ClubNews found)
    {
        if (TopMenu.Instance is not { } bar) return;
        bar.SetMenuIconNotificationNumber(news.Values.Sum(static page => page.Share));
        bar.SetVisibleManagerButtonNotification(UnclaimedRewardNum > 0);
        bar.SetVisibleAllianceButtonNotification(found.HasAllianceReward);
    }

    /// <summary>A page that was opened has no news that the manager only had to look at.</summary>
    private void MarkAsSeen(string page)
    {
        var found = new ClubNews(DataManager.Instance.ServerTime);
        if (page == Page.Ground && found.BuildingDone is { } done) Seen.Set(GroundBuildingEndTime, DateTimeHelper.ConvertToString(done));
        if (page == Page.ClubShop && found.UnlockedShopLevel > Seen.GetNumber(MaxUnlockedManagerLevel))
            Seen.Set(MaxUnlockedManagerLevel, found.UnlockedShopLevel);
        UpdateNotifications();
    }
}
