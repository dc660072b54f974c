using Quendrix.Game.Reports;
using Quendrix.Game.Tests.Fixtures;
using Quendrix.Model.Account;
using Quendrix.Model.Reports;
using Quendrix.Server.Tests.Model.Live;

namespace Quendrix.Game.Tests.Reports;

/// <summary>Reports of matches are asked for once, and kept for the season.</summary>
public sealed class MatchReportTests
{
    private readonly Guid match = Guid.NewGuid();
    private readonly List<int?> answers = [];

    [Fact]
    public void A_report_is_fetched_once_a_season()
    {
        using var game = Play(Report());
        Ask(game, times: 2);
        Ask(game);
        game.LogIn();
        Ask(game);
        Assert.Equal(1, Questions(game));

        game.Club.Competitives[CompetitiveType.League] = Guid.NewGuid();
        Ask(game);
        Assert.Equal(2, Questions(game));
        Assert.Equal([150, 150, 150, 150, 150], answers);
        Assert.Single(Files(game));
    }

    [Fact]
    public void What_is_missing_or_damaged_is_asked_for_again()
    {
        using var game = Play(new { Success = false });
        Ask(game);
        game.Answer("GetMatchReport", _ => null);
        Ask(game);
        var incomplete = Report();
        incomplete.MatchReportData!.manOfMatch = Guid.Empty;
        game.Answer("GetMatchReport", _ => incomplete);
        Ask(game);
        Assert.Empty(Files(game));
        game.Answer("GetMatchReport", _ => Report());
        Ask(game);
        File.WriteAllText(Files(game).Single(), "{");
        Ask(game);

        Assert.Equal([null, null, 150, 150, 150], answers);
        Assert.Equal(5, Questions(game));
    }

    private static int Questions(FixtureGame game) => game.Questions.Count(static question => question.Action == "GetMatchReport");

    private static string[] Files(FixtureGame game) =>
        Directory.Exists(Path.Combine(game.Folder, "Reports")) ? Directory.GetFiles(Path.Combine(game.Folder, "Reports"), "*", SearchOption.AllDirectories) : [];

    private static FixtureGame Play(object answer)
    {
        var game = new FixtureGame();
        game.Answer("GetMatchReport", _ => answer);
        game.LogIn();
        return game;
    }

    private MatchReportReply Report()
    {
        var script = new ScriptedMatch(["1 0 0 0 0 0"], ["0"]);
        foreach (var team in new[] { script.Home, script.Away }) team.MatchRating = team.Squad.Players.ToDictionary(static player => player.ID, static _ => 6f);
        var report = new MatchReportData { matchID = match, manOfMatch = script.Home.Squad.Batters[0], homeTeam = script.Home, awayTeam = script.Away, homeStats = { Runs = 150 } };
        return new MatchReportReply(true, report, new MatchReward { ID = match, ClubID = script.Home.Club.ID });
    }

    private void Ask(FixtureGame game, int times = 1)
    {
        var wanted = answers.Count + times;
        for (var i = 0; i < times; i++) MatchReportHandler.Instance.GetMatchReport(match, answer => answers.Add(answer?.matchReport.homeStats.Runs));
        game.WaitUntil(() => answers.Count == wanted);
    }
}
