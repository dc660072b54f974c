using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Cup.Play;
using Quendrix.Game.Live;
using Quendrix.Game.Reports.Popup;
using Quendrix.Game.Tests.Squad;
using Quendrix.Game.Ui;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Tests.Cup;

public sealed class CupResultTests
{
    [Fact]
    public void A_result_that_is_still_open_gives_way_to_the_clubs_match()
    {
        using var game = TestGame.LoggedIn();
        game.WaitUntil(static () => MatchDataManager.Instance.NextMatch.ID != Guid.Empty);
        var (isOver, wasReported) = (false, false);
        UIManager.inst!.PopupClosing.Add(popup => wasReported |= popup is MatchReportNewPopup);
        UIManager.inst.Show(new CupWinLosePopup(MatchDataManager.Instance.NextMatch, new MatchReportData(), isWin: true, () => isOver = true));
        game.GoToMatch(minutes: -0.1);
        game.WaitUntil(game.Shows<LiveMatchScoreBoard>);
        Assert.Equal((true, false), (isOver, wasReported));
    }
}
