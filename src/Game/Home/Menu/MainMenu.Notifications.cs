using Quendrix.Engine.Platform;
using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Game.Home.TopBar;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Home.Menu;

/// <summary>Badges on the buttons of pages on which something waits.</summary>
partial class MainMenu
{
    /// <summary>Whose news the manager has seen on this device.</summary>
    private const string NotificationClubId = "NotificationClubId";

    private readonly IPageMark[] marks = Implementations<IPageMark>.MakeAll();
    private readonly Dictionary<string, PageNews> news = [];
    private Routine? updateNotificationCoroutine;

    /// <summary>Rewards that wait on the manager's page; null until someone has asked.</summary>
    public int? UnclaimedRewardNum
    {
        get => UserManager.Instance.UnclaimedRewardNum;
        set
        {
            UserManager.Instance.UnclaimedRewardNum = value;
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
            foreach (var mark in marks)
                if (mark.GetSubject(DataManager.Instance.ServerTime) is { } subject) Seen.Delete(subject.Key);
        }
        UpdateNotifications();
    }

    public void ShowModel() => UpdateNotifications();

    private IEnumerator<Wait> UpdateLater(TimeSpan timeToWait)
    {
        yield return Wait.RealSeconds(timeToWait.TotalSeconds);
        yield return Wait.Until(static () => TutorialManager.Instance.IsTutorialCompleted);
        var now = DataManager.Instance.ServerTime;
        Collect(now);
        panel.Refresh();
        ShowInTopBar();
        if (marks.Min(mark => mark.GetNextChange(now)) is { } time) UpdateNotifications(time);
    }

    private void Collect(DateTime now)
    {
        news.Clear();
        foreach (var mark in marks)
        {
            // Nobody can do anything about pages to come.
            if (!IsBuilt(mark.Page) || mark.Find(now) is not { } found) continue;
            if (!IsSeen(mark, now)) news[mark.Page] = found;
        }
        if (!IsBuilt(Page.Manager)) return;
        if (UnclaimedRewardNum > 0) news[Page.Manager] = PageNews.Of(UnclaimedRewardNum.Value);
        else if (!pages.ContainsKey(Page.Manager)) news[Page.Manager] = PageNews.Invitation;
    }

    private void ShowInTopBar()
    {
        if (TopMenu.Instance is not { } bar) return;
        bar.SetMenuIconNotificationNumber(news.Values.Sum(static page => page.Share));
        bar.SetVisibleManagerButtonNotification(UnclaimedRewardNum > 0);
        bar.SetVisibleAllianceButtonNotification(news.ContainsKey(Page.Alliance));
    }

    /// <summary>Of some news the manager only has to look at the page, and sees what comes up while he does.</summary>
    private bool IsSeen(IPageMark mark, DateTime now)
    {
        if (mark.GetSubject(now) is not var (key, value)) return false;
        if (mark.Page == CurrentPage) Seen.Set(key, value);
        return Seen.GetText(key) == value;
    }
}
