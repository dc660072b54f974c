using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Live;
using Quendrix.Game.Reports;
using Quendrix.Game.Tests.Ui;
using Quendrix.Model.Live;
using Quendrix.Server.Tests.Model.Live;

namespace Quendrix.Game.Tests.Live;

public sealed class LiveStatisticsTests
{
    /// <summary>The hosts made 5/1 off their first four balls, and 13/3 off eight.</summary>
    [Theory]
    [InlineData("1 1 2 0", "Runs 5 4", "Wickets lost 1 0", true)]
    [InlineData("1 1 2 0 0 0,0 0 1", "Runs 13 5", "Wickets lost 3 0", false)] // By then the hosts were out.
    public void A_chase_is_compared_with_the_first_innings_as_it_stood_after_as_many_balls(string chase, string runs, string wickets, bool isPart)
    {
        var match = new ScriptedMatch(["1 4 . b 2 6", "c b"], chase.Split(',')).Decode();
        LiveStatisticsContent statistics = null!;
        using var window = new UiWindow(() => statistics = new LiveStatisticsContent(match) { Place = Place.TopLeft(32, 32, 900, 1000) });
        for (var walk = new LiveMatch2DController(match); !walk.IsEnd;) walk.MoveToNextBall();
        statistics.Refresh(isEnd: false);
        window.Pass(0.1f);

        var rows = statistics.All<StatisticRow>().Select(static row => row.All<Label>().Select(static label => label.Text).ToArray())
            .Select(static texts => $"{texts[1]} {texts[0]} {texts[2]}");
        Assert.Superset(new HashSet<string> { runs, wickets }, rows.ToHashSet());
        Assert.Equal(isPart, window.Shows("Home after 0.4 overs"));
    }
}
