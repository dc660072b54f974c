using System.Text.RegularExpressions;
using Quendrix.Engine.Input;
using Quendrix.Engine.Text;
using Quendrix.Game.Chat.Hub;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Debug;
using Quendrix.Game.Debug.Chat.Window;
using Quendrix.Game.Debug.Load;
using Quendrix.Game.Debug.Tools;
using Quendrix.Game.Ground.Scene;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Chat;
using Quendrix.Server;
using SkiaSharp;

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
        game.Press("Write it down ball by ball");
        game.WaitUntil(static () => LastWords.StartsWith("It is in"));
        var (balls, squads) = (File.ReadAllText(Path.Combine(game.Folder, "Matches", "match.txt")), File.ReadAllText(Path.Combine(game.Folder, "Matches", "squads.txt")));
        Assert.Matches(@"Inning: 1\r?\n=+Over: 0\r?\nBowler: (Home|Away):\d+\r?\nI1\.O0\.B0", balls);
        Assert.Matches(@"\nI2\.O0\.B1, Batter1: (Home|Away):\d+, Batter2: (Home|Away):\d+, Runs: \d", balls);
        Assert.Equal(2, Regex.Count(balls, "Inning: "));
        Assert.Single(Regex.Matches(squads, @"\(BatFirst\)"));

        File.WriteAllText(Path.Combine(game.Folder, "Matches", "match.json"), "{\"MatchResultData\":");
        game.Press("Play the kept match");
        Assert.Contains("can't be played", LastWords);
        game.Press("Keep the last match");
        game.WaitUntil(static () => LastWords.StartsWith("The match is in"));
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
        using var game = Open("Server");
        var end = new TaskCompletionSource<string>();
        DebugTools.Instance.RunAlone("First", _ => end.Task);
        game.Press("30 managers play");
        Assert.Contains("\"First\" still runs", LastWords);
        end.SetResult("done");
        game.WaitUntil(static () => LastWords == "done");
    }

    [Fact]
    public void The_tutorial_is_played_again_and_leads_back_to_the_own_club()
    {
        using var game = Open("Game");
        var club = UserManager.Instance.ClubData!.ID;
        game.Press("Play the tutorial");
        game.WaitUntil(() => game.Scene == LoadSceneManager.TUTORIAL);
        game.Pass(3);
        game.Picture("debug-tutorial");
        game.PlayUntil(LoadSceneManager.HOME);
        Assert.Equal(club, UserManager.Instance.ClubData!.ID);
    }

    [Fact]
    public void Each_surprise_opens()
    {
        using var game = Open("Surprises");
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
        using var game = Open("Club");
        game.Press(tool);
        game.WaitUntil(() => UserManager.Instance.SquadManager.ManipulateSquadData.Players.Select(static player => (player.Morale, player.CA)).Distinct().Count() >= looks);
        game.Pass(1);
        game.Picture($"debug-squad-{looks}");
        Assert.Equal(Page.Squad, IPageMenu.Current!.CurrentPage);
    }

    [Fact]
    public void A_squad_is_shown_from_a_file()
    {
        using var game = Open("Club");
        var (squad, file) = (UserManager.Instance.SquadData, Path.Combine(game.Folder, "Squad.json"));
        game.Press("Show the kept squad");
        Assert.Contains("doesn't work here", LastWords);
        game.Press("Keep my squad in a file");
        File.WriteAllText(file, File.ReadAllText(file).Replace(squad.Players[0].LastName, "Marmalade", StringComparison.Ordinal));
        game.Press("Show the kept squad");
        game.WaitFor("MARMALADE");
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
        Look("inside");
        game.Press("10");
        game.Press("zoom_out");
        Look("ground");
        game.Resize(1024, 768);
        Look("ground-1024");

        void Look(string name)
        {
            game.Pass(2);
            game.WaitUntil(() =>
            {
                game.Picture($"debug-{name}");
                return game.Find<GroundView>().IsFine;
            });
            game.Picture($"debug-{name}");
        }
    }

    [Fact]
    public void The_screen_is_filmed_without_the_tools()
    {
        using var game = Open("Ground");
        game.Press("Film the screen");
        game.WaitUntil(static () => LastWords.StartsWith("30 frames are in"));
        using var frame = SKBitmap.Decode(Path.Combine(game.Folder, "Pictures", "Frames", "30.png"));
        using var screen = game.Snapshot();
        Assert.Equal((screen.Width, screen.Height), (frame.Width, frame.Height));
        Assert.True(screen.Pixels.Zip(frame.Pixels).Count(static pair => pair.First != pair.Second) < screen.Pixels.Length / 100);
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

    [Theory]
    [InlineData(1920, 1080)]
    [InlineData(1024, 768)]
    public void All_tools_are_found_and_have_room(int width, int height)
    {
        using var game = Open("Game");
        game.Resize(width, height);
        game.Press("Who am I?");
        Assert.Contains("CountryCode: ", LastWords);
        foreach (var tool in Implementations<DebugTool>.MakeAll())
        {
            game.Press(tool.Name);
            game.Picture($"debug-{tool.Name}-{width}");
            Assert.Empty(game.CutTexts);
        }
    }

    [Fact]
    public void The_chat_is_watched_and_its_box_tried()
    {
        using var game = Open("Chat");
        ChatHubManager.Instance.ConnectGlobalChat();
        game.WaitUntil(static () => ChatHubManager.Instance.GlobalChatStatus == ChatHubManager.ConnectionStatus.Connected);
        ChatHubManager.Instance.SendGlobalTextMessage("Is anybody there?");
        game.Press("Who is in the chat?");
        game.WaitFor("online player : 1");
        game.Press("Global 00000001");
        game.WaitUntil(() => game.Shows("Is anybody there?"));
        game.Picture("debug-monitor");
        game.Press("close");
        game.Press("Chat box to try");
        foreach (var kind in new[] { "Somebody writes", "Alliance send", "Donate other", "Send user donate", "A message is refused", "Pop and fly" }) game.Press(kind);
        game.Pass(0.5f);
        game.Picture("debug-chat-box");
        game.Press("ONLINE");
        Assert.True(game.Shows(Localize("chat_currently_unavailable")));
    }

    [Fact]
    public void Names_in_the_chat_window_lead_somewhere()
    {
        using var game = Open("Chat");
        game.Press("Window with links");
        game.WaitUntil(static () => ChatHubManager.Instance.GlobalChatStatus == ChatHubManager.ConnectionStatus.Connected);
        Say("Hello out there");
        game.WaitFor("Hello out there");
        var (panel, word) = (game.Find<ChatPanel>(), ProhibitedWordManager.Instance.Words.Words[0]);
        Hear($"You {word.ToUpperInvariant()} club");
        Assert.True(game.Shows("You *** club"));
        game.Press("Mira Tester");
        game.Picture("debug-chat-window");
        game.Press("Whisper");
        Assert.True(game.Shows("Mira Tester is offline or no friend."));
        game.Press("Mira Tester");
        game.Press("Block");
        Hear("Can you still hear me?");
        Assert.False(game.Shows("Can you still"));
        Say("/channel Moon");
        Assert.True(game.Shows("There is no channel \"Moon\"."));

        void Say(string text)
        {
            game.Find<ChatPanel>().First<InputField>()!.Focus();
            game.Type(text);
            game.Key(Key.Enter);
        }

        void Hear(string text)
        {
            ((IChatUI)panel).OnGlobalMessageReceived(new ChatHubTextMessage { TextMessage = text, SenderClubID = new Guid(7, 0, 0, new byte[8]), SenderManagerName = "Mira Tester" });
            game.Frames(2);
        }
    }

    [Fact]
    public async Task Managers_who_dont_exist_play_talk_and_give_their_accounts_back()
    {
        using var game = TestGame.LoggedIn();
        var target = StressTarget.Current;
        var test = new ClientStressTest(target, TimeSpan.FromSeconds(1));
        Assert.Contains("to 3 managers, 0 refused", await test.Play(3));
        Assert.Matches(@"3 managers have said (9|1\d) things and heard \d\d; 0 were refused", await test.Talk(3));
        Assert.Matches("200 arrived|refused", await test.Shout());
        Assert.Contains("visits in", await test.ComeAndGo());
        game.OnServer(static work => Assert.All(work.Get<Server.Account.TestAccounts>(Guid.Empty).Loans.Values, until => Assert.True(until <= work.Now)));
    }

    [Fact]
    public async Task A_server_for_players_lends_nobody_to_a_test()
    {
        var folder = Directory.CreateTempSubdirectory("quendrix-").FullName;
        using (var server = GameServer.Start(new GameServerOptions { Folder = folder }))
        {
            var test = new ClientStressTest(new StressTarget(server.SocketAddress, server.SocketAddress, default), TimeSpan.FromSeconds(1));
            Assert.Contains("isn't for developers", (await Assert.ThrowsAsync<InvalidOperationException>(() => test.Play(1))).Message);
        }
        Directory.Delete(folder, recursive: true);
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
