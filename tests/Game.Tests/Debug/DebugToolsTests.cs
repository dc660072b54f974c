using System.Text.RegularExpressions;
using Quendrix.Engine.Input;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Debug;
using Quendrix.Game.Debug.Tools;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Tests.Debug;

public sealed class DebugToolsTests
{
    [Fact]
    public void Players_have_no_tools()
    {
        using var game = TestGame.LoggedIn();
        game.Key(Key.F1);
        Assert.False(game.Shows<DebugPopup>() || game.Shows("F1"));
    }

    [Fact]
    public void The_next_match_begins_in_a_minute()
    {
        using var game = DebugGame.Open("Time");
        game.Press("Next match in a minute");
        game.Press("Restart");
        game.WaitUntil(() => game.Scene == LoadSceneManager.SPLASH);
        game.PlayUntil(LoadSceneManager.HOME);
        game.WaitUntil(static () => (MatchDataManager.Instance.NextMatch.Time - DataManager.Instance.ServerTime).TotalSeconds is > 0 and < 60);
        Assert.Equal("Time", Implementations<DebugTool>.MakeAll()[DebugTools.Instance.LastTab].Name);
    }

    [Fact]
    public void A_match_is_kept_in_a_file_and_played_from_there()
    {
        using var game = TestGame.LoggedIn();
        game.WaitUntil(static () => MatchDataManager.Instance.NextMatch.ID != Guid.Empty);
        game.Clock.Advance(TimeSpan.FromMinutes(45));
        game.WaitUntil(static () => MatchDataManager.Instance.LastMatchPlayed.ID != Guid.Empty);
        DebugGame.Begin(game, "Matches");
        game.Press("Write it down ball by ball");
        game.WaitUntil(static () => DebugGame.LastWords.StartsWith("It is in"));
        var (balls, squads) = (File.ReadAllText(Path.Combine(game.Folder, "Matches", "match.txt")),
            File.ReadAllText(Path.Combine(game.Folder, "Matches", "squads.txt")));
        Assert.Matches(@"Inning: 1\r?\n=+Over: 0\r?\nBowler: (Home|Away):\d+\r?\nI1\.O0\.B0", balls);
        Assert.Matches(@"\nI2\.O0\.B1, Batter1: (Home|Away):\d+, Batter2: (Home|Away):\d+, Runs: \d", balls);
        Assert.Equal(2, Regex.Count(balls, "Inning: "));
        Assert.Single(Regex.Matches(squads, @"\(BatFirst\)"));

        File.WriteAllText(Path.Combine(game.Folder, "Matches", "match.json"), "{\"MatchResultData\":");
        game.Press("Play the kept match");
        Assert.Contains("can't be played", DebugGame.LastWords);
        game.Press("Keep the last match");
        game.WaitUntil(static () => DebugGame.LastWords.StartsWith("The match is in"));
        game.Press("Single balls");
        game.Press("batsman out caught");
        game.Pass(4);
        game.Picture("debug-ball");
        game.Press("close");
        game.Press("Play the kept match");
        game.WaitUntil(static () => IPageMenu.Current!.CurrentPage == Page.Live);
        game.Pass(3);
        game.Picture("debug-match");
    }

    [Fact]
    public void One_long_tool_runs_at_a_time()
    {
        using var game = DebugGame.Open("Server");
        var end = new TaskCompletionSource<string>();
        DebugTools.Instance.RunAlone("First", _ => end.Task);
        game.Press("30 managers play");
        Assert.Contains("\"First\" still runs", DebugGame.LastWords);
        end.SetResult("done");
        game.WaitUntil(static () => DebugGame.LastWords == "done");
    }

    [Fact]
    public void The_tutorial_is_played_again_and_leads_back_to_the_own_club()
    {
        using var game = DebugGame.Open("Game");
        var club = UserManager.Instance.ClubData!.ID;
        game.Press("Play the tutorial");
        game.WaitUntil(() => game.Scene == LoadSceneManager.TUTORIAL);
        game.Pass(3);
        game.Picture("debug-tutorial");
        // The own club's matches are no matter of the club in which one practises.
        Assert.False(game.Shows("Next match"));
        game.PlayUntil(LoadSceneManager.HOME);
        Assert.Equal(club, UserManager.Instance.ClubData!.ID);
    }

    [Fact]
    public void Each_surprise_opens()
    {
        using var game = DebugGame.Open("Surprises");
        foreach (var (name, open) in new SurpriseTools().Actions)
        {
            open();
            game.Pass(0.5f);
            Assert.True(UIManager.inst!.Popups.Count() == 2, name);
            UIManager.inst.Popups.Single(static popup => popup is not DebugPopup).Deactivate();
            game.WaitUntil(static () => UIManager.inst!.Popups.Count() == 1);
        }
    }

    [Theory]
    [InlineData("Morale of all kinds", 5)]
    [InlineData("Quality of all kinds", 20)]
    public void The_squad_is_seen_in_all_its_colours(string tool, int looks)
    {
        using var game = DebugGame.Open("Club");
        game.Press(tool);
        game.WaitUntil(() => UserManager.Instance.SquadManager.ManipulateSquadData.Players.Select(static player => (player.Morale, player.CA)).Distinct()
            .Count() >= looks);
        game.Pass(1);
        game.Picture($"debug-squad-{looks}");
        Assert.Equal(Page.Squad, IPageMenu.Current!.CurrentPage);
    }

    [Fact]
    public void A_squad_is_shown_from_a_file()
    {
        using var game = DebugGame.Open("Club");
        var (squad, file) = (UserManager.Instance.SquadData, Path.Combine(game.Folder, "Squad.json"));
        game.Press("Show the kept squad");
        Assert.Contains("doesn't work here", DebugGame.LastWords);
        game.Press("Keep my squad in a file");
        File.WriteAllText(file, File.ReadAllText(file).Replace(squad.Players[0].LastName, "Marmalade", StringComparison.Ordinal));
        game.Press("Show the kept squad");
        game.WaitFor("MARMALADE");
    }

    [Fact]
    public void It_tells_why_popups_wait()
    {
        using var game = DebugGame.Open("Popups");
        game.Press("Why do popups wait?");
        Assert.Contains("Nothing holds popups back", DebugGame.LastWords);
        UIManager.inst!.IsLockedSafeToDisplayExternalPopup = true;
        game.Press("Why do popups wait?");
        Assert.Contains("a more important popup is expected", DebugGame.LastWords);
        game.Picture("debug-popups");
    }

    [Fact]
    public void The_way_to_the_server_is_measured()
    {
        using var game = DebugGame.Open("Server");
        game.Press("Download");
        game.WaitUntil(static () => DebugGame.LastWords.Contains("/sheets/ServerInfo: "));
        Assert.Matches(@"[1-9]\d* bytes in \d+ ms", DebugGame.LastWords);
        game.Press("Ping");
        game.WaitUntil(static () => DebugGame.LastWords.StartsWith("127.0.0.1 answers after"));
    }

    [Fact]
    public void Reminders_can_be_tried()
    {
        using var game = DebugGame.Open("Reminders");
        game.Press("One in 10 seconds");
        game.Press("What is coming?");
        game.Picture("debug-reminders");
        game.Pass(11);
        Assert.Contains("Test Notify: This is 10 sec test.", game.Desktop.Notices);
    }

    [Theory]
    [InlineData(1920, 1080)]
    [InlineData(1024, 768)]
    public void All_tools_are_found_and_have_room(int width, int height)
    {
        using var game = DebugGame.Open("Game");
        game.Resize(width, height);
        game.Press("Who am I?");
        Assert.Contains("IpAddress: 127.0.0.1, CountryCode: ", DebugGame.LastWords);
        foreach (var tool in Implementations<DebugTool>.MakeAll())
        {
            game.Press(tool.Name);
            game.Picture($"debug-{tool.Name}-{width}");
            Assert.Empty(game.CutTexts);
        }
    }
}
