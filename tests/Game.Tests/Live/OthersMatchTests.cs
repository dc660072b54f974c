using Quendrix.Game.Alliance.Playoffs;
using Quendrix.Game.Live;
using Quendrix.Game.Tests.Alliance;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Tests.Live;

public sealed class OthersMatchTests
{
    [Fact]
    public void Whoever_watches_another_members_match_leaves_it_for_the_others()
    {
        using var week = new LeagueWeekGame();
        week.GoTo(DayOfWeek.Monday, hour: 9);
        week.Game.Press("Take part");
        week.Game.WaitFor("Withdraw");
        week.GoTo(DayOfWeek.Thursday, hour: 9);
        var first = AllianceLeagueManager.Instance.OwnMatch!.FirstMatchTime;

        // His own club has played before.
        week.GoTo(DayOfWeek.Saturday, hour: first.TimeOfDay.TotalHours + 0.3);
        week.Game.Press("Watch");
        week.Game.WaitUntil(week.Game.Shows<LiveMatchScoreBoard>);
        week.Game.Pass(5);
        week.Game.Picture("live-others");
        week.Game.Press("Leave");
        week.Game.WaitFor("Watch");
        Assert.Equal(Page.Alliance, IPageMenu.Current!.CurrentPage);
    }
}
