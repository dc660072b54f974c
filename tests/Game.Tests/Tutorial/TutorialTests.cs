using Quendrix.Engine.Input;
using Quendrix.Engine.Text;
using Quendrix.Game.Account;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Tutorial.Steps;
using Quendrix.Harness;
using Quendrix.Model.Account;

namespace Quendrix.Game.Tests.Tutorial;

public class TutorialTests
{
    [Fact]
    public void Enter_alone_leads_from_the_first_start_to_a_club_of_ones_own_with_the_prizes_in_four_minutes()
    {
        using var game = new TestGame();
        game.PlayUntil(LoadSceneManager.TUTORIAL);
        var start = game.Stage.GameSeconds;
        var won = 0m;
        while (game.Scene != LoadSceneManager.HOME)
        {
            if (UserManager.Instance.UserData is { } practising) won = practising.money;
            game.Key(Key.Enter);
            game.Pass(1);
            Assert.InRange(game.Stage.GameSeconds - start, 0, 240);
        }
        game.WaitUntil(() => TutorialManager.Instance.IsTutorialCompleted);
        Assert.Equal((3400, won), (won, UserManager.Instance.UserData!.money));
        game.OnServer(static work => Assert.Equal(UserManager.Instance.ClubData!.Name, work.Get<ClubData>(UserManager.Instance.ClubData.ID).Name));
    }

    [Fact]
    public void After_a_pause_and_without_a_server_one_can_practise_and_is_told_when_one_wants_a_club()
    {
        using var game = new TestGame();
        game.PlayUntil(LoadSceneManager.TUTORIAL);
        game.Stage.FocusWindow(false);
        Assert.Contains(ErrorLog.Lines(), static line => line.Contains("OnApplicationFocus(False), checkpoint: "));
        game.Stage.Pause(true);
        game.Clock.Advance(TimeSpan.FromHours(16));
        game.Stage.Pause(false);
        game.Pass(1);
        Assert.False(game.Shows("Restart"));
        game.StopServer();
        for (var i = 0; i < 200 && !game.Shows<InputField>(); i++)
        {
            Assert.False(game.Shows("(Error Code:"));
            game.Key(Key.Enter);
            game.Pass(0.5f);
        }
        game.WaitFor("(Error Code: 1002)");
        game.StartServer();
        game.Press("Restart");
        game.PlayUntil(LoadSceneManager.HOME);
    }

    [Fact]
    public void A_step_survives_wild_presses_another_language_another_window_and_a_new_start()
    {
        using var game = new TestGame();
        game.PlayUntil(LoadSceneManager.TUTORIAL);
        var seen = new HashSet<string>();
        for (var i = 0; i < 60 && !game.Shows<InputField>(); i++)
        {
            var step = game.Stage.First<TutorialMachine>()!.Current!;
            if (seen.Add(step))
            {
                for (var place = 0; place < 24; place++)
                    if (!IsOnSkip(game, place)) game.Press(80 + place % 6 * 340, 60 + place / 6 * 300);
                game.Key(Key.Escape);
                game.Pass(1);
                game.Key(Key.Escape);
                LocalizationManager.Instance.SetLanguage(seen.Count % 2 == 0 ? "EN" : "TH");
                game.Resize(seen.Count % 2 == 0 ? 1920 : 1024, seen.Count % 2 == 0 ? 1080 : 768);
                game.Pass(0.5f);
            }
            game.Key(Key.Enter);
            game.Pass(1);
        }
        Assert.True(game.Shows<InputField>(), string.Join(", ", seen));
    }

    [Fact]
    public void Names_that_others_could_take_offence_at_are_refused_before_a_club_is_founded()
    {
        using var game = new TestGame();
        game.PlayUntil(LoadSceneManager.TUTORIAL);
        game.Key(Key.Escape);
        game.Press("Keep playing");
        game.SkipTutorial();
        game.Type(ProhibitedWordManager.Instance.Words.Words.First(static word => word.Length <= 10 && word.All(char.IsAsciiLetter)));
        game.Press("Confirm");
        Assert.True(game.Shows("This name has a word"));
        // More letters than any name may have.
        const string Name = "Maximiliana Konstantinopolskaya";
        game.Type(Name);
        Assert.False(game.Shows("This name has a word"));
        game.Key(Key.Enter);
        game.WaitUntil(() => game.Scene == LoadSceneManager.HOME);
        Assert.Equal(Name[..30], UserManager.Instance.UserData!.Name);
    }

    [Fact]
    public void Who_skips_and_leaves_before_he_has_a_name_wants_no_explanations_later_either()
    {
        using var game = new TestGame();
        game.PlayUntil(LoadSceneManager.TUTORIAL);
        game.SkipTutorial();
        game.WaitUntil(game.Shows<InputField>);
        using var again = game.StartAgain();
        again.PlayUntil(LoadSceneManager.HOME);
        again.Pass(3);
        Assert.False(again.Shows("wants to play for you"));
    }

    [Fact]
    public void By_keys_alone_one_chooses_a_sponsor_and_no_button_of_an_earlier_step()
    {
        using var game = StartAt("Training Done");
        game.WaitFor("sponsors want to pay");
        game.Key(Key.Tab); // Now "Skip" has the focus.
        game.Press("Choose");
        game.Pass(2);
        foreach (var key in new[] { Key.Enter, Key.Tab, Key.Enter }) game.Key(key);
        game.WaitFor("Take it!");
        game.Key(Key.Enter);
        game.WaitFor("Give me my club!");
        Assert.Equal(["RestPack"], WonPrizes.Names);
        game.Pass(1);
        game.Key(Key.Enter);
        game.WaitFor("What shall I call you");
        Assert.False(game.Shows("Keep playing"));
    }

    [Fact]
    public void Tab_leads_to_the_way_out_and_back_to_what_is_shown()
    {
        using var game = new TestGame();
        game.PlayUntil(LoadSceneManager.TUTORIAL);
        game.Pass(1.5f);
        game.Press("I'm in!");
        game.WaitFor("overslept");
        game.Key(Key.Tab);
        Assert.Equal("skip_tutorial", game.Stage.Keyboard.Focused?.Name);
        game.Key(Key.Tab);
        Assert.False(game.Shows("Save"));
        game.Key(Key.Enter);
        game.WaitFor("Save");
        Assert.False(game.Shows("Keep playing"));
    }

    /// <summary>He is about to get it with his prizes, a free player and all help.</summary>
    [Fact]
    public void Who_is_offered_his_club_has_nothing_to_skip()
    {
        using var game = StartAt("Training Reward");
        game.WaitFor("Give me my club!");
        Assert.False(game.Shows("Skip"));
    }

    /// <summary>A press anywhere on the page ends the training, but the way to other pages isn't lit.</summary>
    [Fact]
    public void The_top_bar_leads_nobody_away_while_his_players_train()
    {
        using var game = StartAt("Cup Done");
        game.Press("Train now");
        game.Press("Medium");
        game.WaitFor("Sweat now");
        for (var x = 700; x < 1900; x += 200) game.Press(x, 56);
        game.WaitFor("Done");
    }

    [Fact]
    public void The_match_waits_while_one_is_asked_whether_to_skip_the_rest()
    {
        using var game = StartAt("Squad Done");
        game.Press("Play!");
        game.WaitFor("The last over");
        game.Pass(2);
        game.Press("skip_tutorial");
        game.Pass(60);
        Assert.True(game.Shows("Keep playing") && !game.Shows(Localize("tutorial_prize")));
        game.Press("Keep playing");
        Assert.False(game.Shows(Localize("tutorial_prize")));
        game.WaitFor(Localize("tutorial_prize"));
    }

    [Fact]
    public void Who_presses_something_during_the_match_hears_again_what_goes_on()
    {
        using var game = StartAt("Squad Done");
        game.Press("Play!");
        game.WaitFor("The last over");
        game.WaitUntil(() => !game.Shows("The last over"));
        game.Press(60, 56);
        Assert.True(game.Shows("The last over"));
        game.WaitFor(Localize("tutorial_prize"));
        game.Pass(5);
        Assert.True(game.Shows("has won it for us"));
    }

    [Fact]
    public void A_team_that_was_saved_is_still_so_after_a_new_start()
    {
        using var game = new TestGame();
        game.PlayUntil(LoadSceneManager.TUTORIAL);
        game.Pass(1.5f);
        game.Press("I'm in!");
        game.WaitFor("overslept");
        game.Drag("R BHOSALE", onto: "Gully");
        game.Press("Save");
        game.WaitFor("What an eye!");
        var team = Team();
        using var again = game.StartAgain();
        again.PlayUntil(LoadSceneManager.TUTORIAL);
        again.WaitFor("Tell me who won");
        Assert.Equal(team, Team());

        static Guid[] Team() => [.. UserManager.Instance.SquadData.LineUpPlayers.Select(static player => player.ID)];
    }

    [Fact]
    public void Who_only_wants_to_know_who_won_is_told_and_paid_at_once()
    {
        using var game = StartAt("Squad Done");
        game.Press("Tell me who won");
        game.Pass(1);
        game.Press("OK");
        Assert.Equal([PracticePrizes.Match], WonPrizes.Names);
        var played = File.ReadLines(Path.Combine(game.Folder, "analytics.txt")).Single(static line => line.Contains("\"Play_Cup\""));
        Assert.Contains("\"liveSkip\":true", played);
        Assert.Contains("\"winMatch\":true", played);
    }

    [Theory]
    [InlineData("Tutorial Start", "overslept")]
    [InlineData("Squad Done", "Play!")]
    [InlineData("Cup Done", "Training makes them")]
    [InlineData("Training Done", "sponsors want to pay")]
    [InlineData("Training Reward", "Give me my club!")]
    [InlineData("Registration", "What shall I call you")]
    public void Who_left_in_the_middle_goes_on_there(string checkPoint, string said)
    {
        using var game = StartAt(checkPoint);
        game.WaitFor(said);
        while (game.Scene != LoadSceneManager.HOME)
        {
            game.Key(Key.Enter);
            game.Pass(1);
            Assert.InRange(game.Stage.GameSeconds, 0, 240);
        }
    }

    private static TestGame StartAt(string checkPoint)
    {
        var game = new TestGame();
        game.Stage.Services.Preferences.Set("TutorialCheckPoint", checkPoint);
        game.PlayUntil(LoadSceneManager.TUTORIAL);
        return game;
    }

    private static bool IsOnSkip(TestGame game, int place)
    {
        var pointer = game.Stage.Pointer;
        var world = new System.Numerics.Vector2(80 + place % 6 * 340 - game.Stage.CanvasSize.X / 2, game.Stage.CanvasSize.Y / 2 - 60 - place / 6 * 300);
        return pointer.ElementAt(pointer.ToScreen(world)) is { Name: "skip_tutorial" };
    }
}
