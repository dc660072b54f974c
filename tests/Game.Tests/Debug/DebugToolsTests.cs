using Quendrix.Engine.Input;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Debug;
using Quendrix.Game.Ground.Flat;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Tests.Debug;

public sealed class DebugToolsTests
{
    private static string LastWords => DebugTools.Instance.LastWords;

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
        using var game = Open("Time");
        game.Press("Next match in a minute");
        game.Press("Restart");
        game.WaitUntil(() => game.Scene == LoadSceneManager.SPLASH);
        game.PlayUntil(LoadSceneManager.HOME);
        game.WaitUntil(static () => (MatchDataManager.Instance.NextMatch.Time - DataManager.Instance.ServerTime).TotalSeconds is > 0 and < 60);
    }

    [Fact]
    public void A_match_is_kept_in_a_file_and_played_from_there()
    {
        using var game = TestGame.LoggedIn();
        game.WaitUntil(static () => MatchDataManager.Instance.NextMatch.ID != Guid.Empty);
        game.Clock.Advance(TimeSpan.FromMinutes(45));
        game.WaitUntil(static () => MatchDataManager.Instance.LastMatchPlayed.ID != Guid.Empty);
        Begin(game, "Matches");
        game.Press("Play the kept match");
        Assert.Contains("can't be played", LastWords);

        game.Press("Keep the last match");
        game.WaitUntil(static () => LastWords.StartsWith("The match is in"));
        game.Press("Write it down ball by ball");
        Assert.Contains("runs: ", File.ReadAllText(Path.Combine(game.Folder, "Matches", "match.txt")));
        game.Press("Play the kept match");
        game.WaitUntil(static () => IPageMenu.Current!.CurrentPage == Page.Live);
        game.Pass(3);
        game.Picture("debug-match");
    }

    [Fact]
    public void One_long_tool_runs_at_a_time()
    {
        using var game = Open("Server");
        var end = new TaskCompletionSource<string>();
        DebugTools.Instance.RunAlone("First", () => end.Task);
        game.Press("30 games ask for 10 seconds");
        Assert.Contains("\"First\" still runs", LastWords);
        end.SetResult("done");
        game.WaitUntil(static () => LastWords == "done");
        game.Press("Who is in the chat?");
        game.WaitUntil(static () => LastWords.StartsWith("online player : 1"));
        game.Picture("debug-server");
    }

    [Fact]
    public void It_tells_why_popups_wait()
    {
        using var game = Open("Popups");
        game.Press("Why do popups wait?");
        Assert.Contains("Nothing holds popups back", LastWords);
        UIManager.inst!.IsLockedSafeToDisplayExternalPopup = true;
        game.Press("Why do popups wait?");
        Assert.Contains("a more important popup is expected", LastWords);
        game.Picture("debug-popups");
    }

    [Fact]
    public void The_ground_is_seen_from_the_inside_and_photographed()
    {
        using var game = Open("Ground");
        game.Press("Picture of my ground");
        game.WaitUntil(static () => LastWords.StartsWith("1 pictures are in"));
        Assert.True(new FileInfo(Path.Combine(game.Folder, "Pictures", "Ground.png")).Length > 50_000);
        game.Press("From the inside");
        game.WaitUntil(game.Shows<FlatGroundPopup>);
        game.Pass(2);
        game.Picture("debug-inside");
    }

    [Fact]
    public void Reminders_can_be_tried()
    {
        using var game = Open("Reminders");
        game.Press("One in 10 seconds");
        game.Press("What is coming?");
        game.Picture("debug-reminders");
        game.Pass(11);
        Assert.Contains("Test Notify: This is 10 sec test.", game.Desktop.Notices);
    }

    private static TestGame Open(string tab)
    {
        var game = TestGame.LoggedIn();
        game.WaitUntil(static () => MatchDataManager.Instance.NextMatch.ID != Guid.Empty);
        Begin(game, tab);
        return game;
    }

    private static void Begin(TestGame game, string tab)
    {
        _ = DebugTools.Instance;
        game.Frames(2);
        game.Key(Key.F1);
        game.WaitUntil(game.Shows<DebugPopup>);
        game.Press(tab);
    }
}
