using Quendrix.Game.Core;
using Quendrix.Game.Services;

namespace Quendrix.Game.Home.Menu;

partial class MainMenu
{
    /// <summary>What somebody opens in the tutorial says nothing about what he likes.</summary>
    private static void ReportVisit(PageRule page, OpenPageFrom from)
    {
        if (!TutorialManager.Instance.IsTutorialCompleted) return;
        var analytics = AnalyticManager.Instance;
        analytics.Report(analytics.IsFirstLaunch ? AnalyticEventID.First_ScreenVisit : AnalyticEventID.Screen_Visit, ("screenName", page.Key));
        if (page.OpenEvent is { } opened) analytics.Report(opened, ("route", from));
    }
}
