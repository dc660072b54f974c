using Quendrix.Game.Services;
using Quendrix.Game.Tutorial;

namespace Quendrix.Game.Home.Menu;

partial class MainMenu
{
    /// <summary>What somebody opens in the tutorial says nothing about what he likes.</summary>
    private static void ReportVisit(string page, OpenPageFrom from)
    {
        if (!TutorialManager.Instance.IsTutorialCompleted) return;
        var analytics = AnalyticManager.Instance;
        analytics.Report(analytics.IsFirstLaunch ? AnalyticEventID.First_ScreenVisit : AnalyticEventID.Screen_Visit, ("screenName", page));
        AnalyticEventID? opened = page switch
        {
            Page.Manager => AnalyticEventID.Open_Manager_Page,
            Page.Alliance => AnalyticEventID.Open_Alliance_Page,
            Page.ClubShop => AnalyticEventID.Open_Store_Page,
            _ => null,
        };
        if (opened is { } id) analytics.Report(id, ("route", from));
    }
}
