using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Home.TopBar;
using Quendrix.Game.Live;
using Quendrix.Game.Players;
using Quendrix.Game.Players.Market;
using Quendrix.Game.Tests.Live;
using Quendrix.Game.Tests.Squad;
using Quendrix.Game.Training;
using Quendrix.Game.Tutorial.Guiding;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Carrying;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Ground;
using Quendrix.Model.Squad;
using Quendrix.Model.Training;

namespace Quendrix.Game.Tests.Tutorial;

public class PageHelpTests
{
    private const string Invitation = "beginners never win";
    private const string LineUp = "Bring him on!";

    [Fact]
    public void A_new_manager_is_invited_to_his_next_match_before_anything_else_and_led_to_his_team()
    {
        using var game = new TestGame();
        game.Stage.Services.Preferences.Set("TutorialCheckPoint", "Registration");
        game.PlayUntil(LoadSceneManager.HOME);
        game.WaitFor("wants to play for you");
        game.Key(Key.Enter);
        game.WaitFor("Welcome to the club!");
        game.WaitFor(Invitation);
        Assert.Equal(21, UserManager.Instance.SquadData.Players.Count);
        Assert.True(game.Shows(MatchOpponent()));
        game.Pass(5);
        Assert.False(game.Shows("Claim"));
        game.Key(Key.Enter);
        foreach (var said in new[] { LineUp, "Drag him over", "Save it", "Who bats first" })
        {
            game.WaitFor(said);
            game.Key(Key.Enter);
        }
        var squad = UserManager.Instance.SquadData;
        Assert.Equal(SquadRole.Lineup, squad.Players[^1].GetSquadRole(squad));
        game.Pass(5);
        Assert.False(UIManager.inst!.HasActivePopup);
        IPageMenu.Current!.OpenPage(Page.Home);
        game.WaitFor("New face");
        game.Press("OK");
        game.Pass(5);
        Assert.False(game.Shows("Claim"));
        game.ComeHome();
        game.WaitFor("Claim");
    }

    [Fact]
    public void Only_who_has_heard_her_first_word_can_have_heard_enough()
    {
        using var game = TestGame.LoggedIn();
        var left = false;
        var guide = game.Stage.Scenes.Active!.Add(new PageGuide { Left = () => left = true });
        game.Press(960, 1070);
        game.Key(Key.Enter);
        Assert.False(left);
        guide.Say("Look at this!");
        game.Press(960, 1070);
        Assert.True(left);
    }

    [Fact]
    public void Whoever_presses_something_else_gets_that_and_hears_no_more_of_it()
    {
        using var game = TestGame.Newcomer();
        game.WaitFor("wants to play for you");
        game.Press("League table");
        game.WaitUntil(() => IPageMenu.Current!.CurrentPage == Page.League);
        Assert.False(game.Shows(Invitation));
        game.WaitFor("The best clubs win prizes");
        game.Key(Key.Escape);
        game.Pass(2);
        Assert.Equal(Page.League, IPageMenu.Current!.CurrentPage);
        using var again = game.StartAgain();
        again.PlayUntil(LoadSceneManager.HOME);
        again.Pass(3);
        Assert.False(again.Shows(Invitation));
        IPageMenu.Current!.OpenPage(Page.Squad);
        again.WaitFor(LineUp);
        again.Press("Substitutes");
        again.WaitFor("Drag him over");
        again.Pass(1);
        var lit = again.Stage.First<HighlightScreen>(includeHidden: false)!.Holes;
        again.Drag(PlayerIn(lit[0]), onto: PlayerIn(lit[1]));
        again.WaitFor("Save it");

        CarrySpot PlayerIn(Rect hole) =>
            again.Stage.Nodes(includeHidden: false).OfType<CarrySpot>().First(spot => spot.IsShown && hole.Contains(spot.WorldRect.Center));
    }

    [Fact]
    public void Who_watches_a_match_is_shown_the_menu_afterwards_unless_he_has_found_it_himself()
    {
        const string lookAround = "Have a look around!";
        using var game = TestGame.Newcomer();
        game.WaitFor("wants to play for you");
        game.Key(Key.Escape);
        ScriptedShow.Watch(["1 4 . 2 6 0"], ["0 0 0 0 0 0"]);
        game.WaitFor("Shout as loud as you can!");
        game.WaitUntil(() => game.Shows<MatchWonPopup>() || game.Shows(lookAround));
        Assert.False(game.Shows(lookAround));
        game.Press("Match report");
        game.Press("close");
        game.Press("menu");
        game.Press("menu");
        game.Pass(10);
        Assert.False(game.Shows(lookAround));
    }

    [Fact]
    public void A_match_that_begins_while_she_points_at_the_menu_is_seen_in_full_light()
    {
        const string lookAround = "Have a look around!";
        using var game = TestGame.Newcomer();
        game.WaitFor("wants to play for you");
        game.Key(Key.Escape);
        game.WaitFor(lookAround);
        ScriptedShow.Watch(["1 4 . 2 6 0"], ["0 0 0 0 0 0"]);
        game.WaitFor("Shout as loud as you can!");
        Assert.False(game.Shows(lookAround));
        game.Key(Key.Escape);
        game.Pass(1);
        game.Picture("help-match-begun");
        Assert.False(game.Shows<HighlightScreen>());
    }

    /// <summary>While the club plays, the manager's page is closed.</summary>
    [Fact]
    public void Who_watches_a_match_is_called_to_his_reward_afterwards()
    {
        const string reward = "You've earned something";
        using var game = TestGame.Newcomer();
        game.WaitFor("wants to play for you");
        game.Key(Key.Escape);
        ScriptedShow.Watch(["1 4 . 2 6 0"], ["0 0 0 0 0 0"]);
        game.WaitFor("Shout as loud as you can!");
        game.Key(Key.Escape);
        TopMenu.Instance!.SetVisibleManagerButtonNotification(true);
        game.WaitUntil(() => game.Shows<MatchWonPopup>() || game.Shows(reward));
        Assert.False(game.Shows(reward));
        game.Press("Match report");
        game.Press("close");
        TopMenu.Instance.SetVisibleManagerButtonNotification(true);
        game.WaitFor(reward);
    }

    [Fact]
    public void Who_trains_is_called_to_his_reward_once_he_has_read_what_it_brought()
    {
        const string reward = "You've earned something";
        using var game = TestGame.Newcomer();
        game.WaitFor("wants to play for you");
        game.Key(Key.Escape);
        IPageMenu.Current!.OpenPage(Page.Training);
        game.WaitFor("I like sponsors");
        game.Key(Key.Escape);
        game.Press("Train now");
        game.Press("Medium");
        game.WaitFor("Press anywhere");
        TopMenu.Instance!.SetVisibleManagerButtonNotification(true);
        game.WaitUntil(() => game.Shows("Training report") || game.Shows(reward));
        game.Pass(3);
        Assert.False(game.Shows(reward));
        game.Press("Done");
        game.WaitFor(reward);
    }

    [Fact]
    public void Whoever_knows_the_game_is_left_alone()
    {
        using var game = TestGame.LoggedIn();
        game.Pass(3);
        Assert.False(game.Shows(Invitation));
        IPageMenu.Current!.OpenPage(Page.Squad);
        game.Pass(3);
        Assert.False(game.Shows(LineUp));
    }

    [Fact]
    public void Whoever_asks_is_shown_a_page_once_more_and_sees_what_is_meant_however_far_he_has_scrolled()
    {
        using var game = TestGame.LoggedIn();
        IPageMenu.Current!.OpenPage(Page.Transfer, "scout");
        game.WaitUntil(() => Offers() is { Range.Y: > 0 });
        Offers()!.Offset += new System.Numerics.Vector2(0, 30);
        game.Press("help");
        game.Press("Show me");
        game.WaitFor("before another club does");
        game.Pass(1);
        Assert.InRange(game.Stage.First<HighlightScreen>(includeHidden: false)!.Holes[0].YMax, 0, Offers()!.WorldRect.YMax + 1);

        ScrollView? Offers() => game.Stage.First<TransferScoutContent>(includeHidden: false)?.First<ScrollView>();
    }

    /// <summary>He plays already, and his place hasn't been saved.</summary>
    [Fact]
    public void Nobody_is_asked_to_bring_on_who_plays_already()
    {
        using var game = TestGame.Newcomer();
        game.WaitFor("wants to play for you");
        game.Key(Key.Enter);
        game.WaitFor(Invitation);
        game.Key(Key.Enter);
        foreach (var said in new[] { LineUp, "Drag him over" })
        {
            game.WaitFor(said);
            game.Key(Key.Enter);
        }
        game.WaitFor("Save it");
        game.Key(Key.Escape);
        Ask(game);
        game.WaitFor("Who bats first");
    }

    [Fact]
    public void Right_before_a_match_nobody_is_asked_for_what_he_cant_save()
    {
        using var game = TestGame.Newcomer();
        game.WaitFor("wants to play for you");
        game.GoToMatch(minutes: -1.9);
        game.Key(Key.Enter);
        game.WaitFor(Invitation);
        game.Press("Pick my team");
        game.WaitFor("Who bats first");
    }

    [Fact]
    public void Who_takes_his_time_until_the_team_is_locked_isnt_asked_to_save_it()
    {
        using var game = TestGame.Newcomer();
        foreach (var said in new[] { "wants to play for you", Invitation, LineUp })
        {
            game.WaitFor(said);
            game.Key(Key.Enter);
        }
        game.WaitFor("Drag him over");
        game.GoToMatch(minutes: -1.9);
        game.Key(Key.Enter);
        game.WaitUntil(() => game.Shows("Save it") || game.Shows("Who bats first"));
        Assert.False(game.Shows("Save it"));
    }

    /// <summary>The quick training has filled slots meanwhile, and perhaps all.</summary>
    [Theory]
    [InlineData(3)]
    [InlineData(4)]
    public void Drills_are_explained_though_there_are_some_already(int drills)
    {
        using var game = TestGame.Newcomer();
        game.WaitFor("wants to play for you");
        game.Key(Key.Escape);
        TrainingManager.Instance.SelectDrills([.. Enumerable.Range(0, 4).Select(i => i < drills ? Drill.All[i] : null)]);
        IPageMenu.Current!.OpenPage(Page.Training);
        game.WaitFor("the sponsors pay us");
        game.Press("Got it!");
        game.Press("Choose drills");
        game.WaitFor("Drag a drill up here");
        game.Pass(2);
        Assert.True(game.Shows("Drag a drill up here"));
        game.Picture($"help-drills-{drills}");
        game.Key(Key.Enter);
        game.Pass(1.5f);
        Assert.False(game.Shows("Drag a drill up here"));
    }

    [Theory]
    [InlineData(false, "Let's build!")]
    [InlineData(true, "Soon we'll build again!")]
    public void From_close_up_she_shows_the_whole_ground_first_and_builds_only_when_builders_are_there(bool isBusy, string said)
    {
        using var game = TestGame.LoggedIn();
        IPageMenu.Current!.OpenPage(Page.Ground);
        game.WaitFor("Therapy");
        game.Press("Therapy");
        game.WaitFor("Rest packs each day");
        if (isBusy)
        {
            var club = UserManager.Instance.ClubData!;
            (club.CurrentFacilityUpgrade, club.FacilityUpgradeDoneDate) = (FacilityType.Therapy, DataManager.Instance.ServerTime.AddHours(5));
        }
        Ask(game);
        game.WaitFor(said);
        game.Pass(1.5f);
        game.Picture($"help-ground-{(isBusy ? "busy" : "free")}");
        Assert.Equal(!isBusy, game.Shows("Build level 2"));
    }

    [Fact]
    public void Right_before_a_match_she_says_when_there_is_time_for_a_cup()
    {
        using var game = TestGame.LoggedIn();
        IPageMenu.Current!.OpenPage(Page.Cup);
        game.WaitFor("8-hour cup");
        game.Pass(3);
        Assert.False(game.Shows("Our own match comes first"));
        Ask(game);
        game.WaitFor("From 09:40 on the cups are all yours!");
        game.Pass(1);
        game.Picture("help-cup-later");
    }

    [Fact]
    public void A_press_beside_a_players_card_ends_her_words_and_the_next_one_closes_it()
    {
        using var game = TestGame.Newcomer();
        game.WaitFor("wants to play for you");
        game.Key(Key.Escape);
        PlayerViewPopup.Open(UserManager.Instance.SquadData.Players[0]);
        game.WaitFor("What could he still learn?");
        game.Press(60, 1040);
        game.Pass(1);
        Assert.False(game.Shows("What could he still learn?"));
        Assert.True(game.Shows<PlayerViewPopup>());
        game.Press(60, 1040);
        game.Pass(1);
        Assert.False(game.Shows<PlayerViewPopup>());
    }

    private static void Ask(TestGame game)
    {
        game.Press("help");
        game.Press("Show me");
    }

    private static string MatchOpponent() => MatchDataManager.Instance.NextMatch.OpponentOf(UserManager.Instance.ClubData!.ID).Name!;
}
