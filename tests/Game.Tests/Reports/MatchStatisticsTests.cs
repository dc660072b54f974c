using Quendrix.Engine.Layout;
using Quendrix.Game.Reports;
using Quendrix.Game.Tests.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Live;

namespace Quendrix.Game.Tests.Reports;

public sealed class MatchStatisticsTests
{
    [Theory]
    [InlineData(null, "150", "152")]
    [InlineData(true, "75", "152")]
    [InlineData(false, "150", "152")] // The guests have bowled longer than they batted: there is nothing to take off.
    public void While_a_score_is_chased_both_are_compared_after_as_many_balls(bool? isHomeChased, string home, string away)
    {
        BaseMatchStatisticContent statistics = null!;
        using var window = new UiWindow(() => new Card
        {
            Place = Place.TopLeft(32, 32, 900, 900), Body =
            [
                statistics = new BaseMatchStatisticContent(new ClubData { Name = "Harbour Lions" }, new ClubData { Name = "Riverside Rovers" }),
            ],
        });
        statistics.Show(
            new LiveStats.TeamStats { Runs = 150, playTime = new MatchTimeLine(1, 19, 6) },
            new LiveStats.TeamStats { Runs = 152, playTime = new MatchTimeLine(2, 9, 6) }, isHomeChased);
        window.Pass(0.1f);
        window.Picture($"statistics-{isHomeChased}");
        Assert.True(window.Shows(home) && window.Shows(away), window.Reading);
        Assert.Equal(isHomeChased == true, window.Shows("Harbour Lions after 10 overs"));
    }
}
