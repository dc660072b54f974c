using Quendrix.Engine.Text;
using Quendrix.Game.Reports.Scorecard;
using Quendrix.Model.Live;
using Quendrix.Model.Players;
using Quendrix.Model.Reports;
using Quendrix.Model.Squad;
using static Quendrix.Model.Live.MatchRecordEvent;

namespace Quendrix.Game.Tests.Reports;

public class DismissalTextsTests
{
    private static readonly PlayerData Keeper = new() { ID = Guid.NewGuid(), FirstName = "Pete", LastName = "Fox" };
    private static readonly PlayerData Bowler = new() { ID = Guid.NewGuid(), FirstName = "Dev", LastName = "Silva" };

    [Theory]
    [InlineData(Event.BATSMAN_OUT_CAUGHT, true, "c P FOX b D SILVA")]
    [InlineData(Event.BATSMAN_OUT_CAUGHT, false, "c & b D SILVA")]
    [InlineData(Event.BATSMAN_OUT_STUMPED, true, "st P FOX b D SILVA")]
    [InlineData(Event.BATSMAN_OUT_RUN, true, "run out (P FOX)")]
    [InlineData(Event.BATSMAN_OUT_BOWL, true, "b D SILVA")]
    public void A_card_says_who_got_the_wicket_and_who_helped(Event dismissal, bool byKeeper, string expected)
    {
        using var game = new TestGame();
        var text = DismissalTexts.Of(new Report(), dismissal, byKeeper ? Keeper.ID : Bowler.ID, Bowler.ID);
        Assert.Equal(expected, string.Concat(Markup.Read(text, new TextStyle(10)).Select(static run => run.Text)), ignoreCase: true);
    }

    private sealed class Report : IMatchReportDataProvider
    {
        public Guid UserClubID => Guid.Empty;
        public bool HomeBatFirst => true;
        public Guid ManOfTheMatch => Guid.Empty;
        public TeamData HomeTeam { get; } = new() { Squad = new SquadData { Players = [Keeper, Bowler] } };
        public TeamData AwayTeam { get; } = new();
        public LiveStats.TeamStats HomeStats => throw new NotSupportedException();
        public LiveStats.TeamStats AwayStats => throw new NotSupportedException();
    }
}
