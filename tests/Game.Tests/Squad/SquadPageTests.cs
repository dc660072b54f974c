using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Home.TopBar;
using Quendrix.Game.Players;
using Quendrix.Game.Players.Table;
using Quendrix.Game.Squad;
using Quendrix.Game.Squad.Fielding;
using Quendrix.Game.Squad.LineUp;
using Quendrix.Game.Squad.Tactics;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Carrying;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Model.Squad.SquadValidation;
using SkiaSharp;

namespace Quendrix.Game.Tests.Squad;

/// <summary>A new manager picks his eleven.</summary>
public sealed class SquadPageTests
{
    private static SquadData Squad => UserManager.Instance.SquadData;

    private static SquadData Edited => UserManager.Instance.SquadManager.ManipulateSquadData;

    [Fact]
    public void Who_is_reminded_of_a_contract_finds_the_contracts()
    {
        using var game = TestGame.LoggedIn();
        var reminder = new ContractReminder();
        IPageMenu.Current!.OpenPage(reminder.Page, subject: reminder.Subject);
        game.WaitFor("Wage");
    }

    [Fact]
    public void A_squad_turned_upside_down_is_found_again_after_a_restart()
    {
        using var before = Open();
        var (keeper, slip, reserve) = (At("Wicket Keeper"), At("Gully"), OnBench(SquadRole.Reserve1));
        before.Drag(before.Find<CarrySpot>("Gully"), onto: before.Find<CarrySpot>("Wicket Keeper"));
        Assert.Equal((slip, keeper), (At("Wicket Keeper"), At("Gully")));
        before.Press("Power play");
        before.Drag(before.Find<CarrySpot>("Deep Point"), onto: before.Find<CarrySpot>("Long Stop"));
        before.Press("Substitutes");
        before.Drag(Row(before, reserve), onto: before.Find<CarrySpot>("Wicket Keeper"));
        before.Press("Batting order");
        before.Drag(Row(before, Edited.Batters[0]), onto: Row(before, Edited.Batters[4]));
        before.Press("Bowling order");
        before.Drag("Over 1", onto: "Over 3");
        before.Picture("squad-upside-down");
        before.Press("Players");
        before.Press("PageDot1");
        before.Press("Very attacking", within: "Batting Mentalilty");
        before.Picture("squad-tactics-changed");
        Assert.Empty(ValidationUtil.CheckSquad(Edited));
        Assert.NotEqual(Edited.Batters, Squad.Batters);
        var wanted = Describe(Edited);
        before.Press("Save");
        before.WaitFor("Your changes are saved.");
        Assert.False(before.Shows("Unsaved changes"));
        Assert.Equal(wanted, Describe(Edited));

        using var game = before.StartAgain();
        game.PlayUntil(LoadSceneManager.HOME);
        Assert.Equal(wanted, Describe(Squad));
        Assert.Equal(reserve, Squad.WicketKeepers.Single());
    }

    /// <summary>The list numbers the eleven as they bat.</summary>
    [Fact]
    public void A_row_dragged_up_the_list_bats_sooner_and_nobody_else_keeps_wicket()
    {
        using var game = Open();
        var (first, fourth, keeper) = (Edited.Batters[0], Edited.Batters[3], At("Wicket Keeper"));
        game.Grab(Row(game, fourth).First<CarryGrip>()!);
        game.Hover(Row(game, first));
        game.Picture("squad-row-carried");
        game.Release();
        Assert.Equal((fourth, first, keeper), (Edited.Batters[0], Edited.Batters[3], At("Wicket Keeper")));
    }

    [Fact]
    public void The_keeper_gets_no_overs()
    {
        using var game = Open();
        game.Press("Bowling order");
        var keeper = At("Wicket Keeper");
        game.Grab(game.Find<SquadContent>().All<BowlerPlayerUI>().First(bowler => bowler.Player!.ID == keeper));
        game.Hover(game.Find<CarrySpot>("Over 2"));
        game.Picture("squad-keeper-no-overs");
        Assert.True(game.Shows("The wicket-keeper can't bowl"));
        game.Release();
        Assert.False(game.Shows("Unsaved changes"));
    }

    [Fact]
    public void Keys_do_the_same()
    {
        using var game = Open();
        var slip = At("Gully");
        Carry(game.Find<CarrySpot>("Gully"), Key.Right, Key.Right);
        Assert.NotEqual(slip, At("Gully"));
        game.Press("Substitutes");
        var substitute = OnBench(SquadRole.Substitute1);
        Carry(Row(game, substitute), Key.Left);
        Assert.Equal(SquadRole.Lineup, Edited.GetLineUp(substitute)!.Role);
        game.Press("Batting order");
        var (first, third) = (Edited.Batters[0], Edited.Batters[2]);
        Carry(Row(game, first), Key.Down, Key.Down);
        Assert.Equal((third, first), (Edited.Batters[0], Edited.Batters[2]));
        game.Press("Bowling order");
        var opener = Edited.Bolwers[0];
        Carry(game.Find<CarrySpot>("Over 1"), Key.Right);
        Assert.NotEqual(opener, Edited.Bolwers[0]);
        game.Stage.Keyboard.FocusByKeys(game.Find<TextButton>("Save"));
        game.Key(Key.Enter);
        game.WaitFor("Your changes are saved.");

        void Carry(CarrySpot spot, params Key[] way)
        {
            game.Stage.Keyboard.FocusByKeys(spot);
            game.Key(Key.Space);
            foreach (var key in way) game.Key(key);
            game.Picture("squad-by-keys");
            game.Key(Key.Enter);
        }
    }

    [Fact]
    public void Enter_does_nothing_at_a_place_that_its_fielder_has_left()
    {
        using var game = Open();
        var gully = game.Find<CarrySpot>("Gully");
        game.Stage.Keyboard.FocusByKeys(gully);
        UserManager.Instance.SquadManager.MoveRegularFieldPosition(false, At("Gully"), "Fly Slip");
        UserManager.Instance.TellChange();
        gully.Click();
        game.Key(Key.Enter);
        game.Pass(1);
        Assert.False(game.Shows<PlayerViewPopup>());
    }

    /// <summary>As when a match begins.</summary>
    [Fact]
    public void A_shirt_that_is_carried_when_the_page_closes_is_back_in_its_place()
    {
        using var game = Open();
        game.Grab(game.Find<CarrySpot>("Gully"));
        game.Hover(game.Find<CarrySpot>("Wicket Keeper"));
        var shirt = game.Find<SquadContent>().First<CarriedPicture>()!;
        Assert.True(shirt.IsShown);
        IPageMenu.Current!.OpenPage(Page.Home);
        game.WaitUntil(static () => IPageMenu.Current!.CurrentPage == Page.Home);
        game.Release();
        IPageMenu.Current.OpenPage(Page.Squad);
        game.WaitUntil(static () => IPageMenu.Current!.CurrentPage == Page.Squad);
        game.Pass(0.5f);
        Assert.False(shirt.IsShown || game.Shows("Unsaved changes"));
    }

    [Fact]
    public void Who_bowls_enough_says_so_when_keys_lift_him()
    {
        using var game = Open();
        game.Press("Bowling order");
        var busiest = Edited.Bolwers.GroupBy(static id => id).First(static overs => overs.Count() == ValidationUtil.NUM_BOWL_20_BOWLER).Key;
        game.Stage.Keyboard.FocusByKeys(game.Find<SquadContent>().All<BowlerPlayerUI>().First(bowler => bowler.Player!.ID == busiest));
        game.Key(Key.Space);
        game.Picture("squad-bowls-enough");
        Assert.True(game.Shows("He bowls four overs already"));
    }

    [Fact]
    public void The_table_begins_anew_with_each_visit()
    {
        using var game = Open();
        var first = FirstRow();
        game.Press("Contract", within: "table");
        game.Press("Wage");
        game.Press("Wage");
        Assert.NotEqual(first, FirstRow());
        game.Find<SquadTableContent>().First<PlayerTable>()!.List.Offset = new(0, 300);
        TopMenu.Instance!.Menu.OpenPage(Page.Home);
        game.Pass(1);
        TopMenu.Instance!.Menu.OpenPage(Page.Squad);
        game.Pass(1);
        Assert.Equal((first, true), (FirstRow(), game.Shows("Morale")));

        string FirstRow() => PlayerUtils.GetShortName(game.Find<SquadTableContent>().All<TableRow<PlayerData>>(includeHidden: false)
            .MaxBy(static row => row.WorldRect.Center.Y)!.Item);
    }

    [Fact]
    public void A_press_on_a_player_opens_his_card()
    {
        using var game = Open();
        game.Press(game.Find<CarrySpot>("Wicket Keeper"));
        game.WaitUntil(game.Shows<PlayerViewPopup>);
        game.Press("close");
        game.Press(Row(game, Edited.Batters[0]));
        game.WaitUntil(game.Shows<PlayerViewPopup>);
        game.Picture("squad-card");
    }

    [Fact]
    public void Shirts_tell_who_wears_them()
    {
        using var game = Open();
        game.Hover(game.Find<CarrySpot>("Wicket Keeper"));
        game.Pass(0.6f);
        game.Picture("squad-player-info");
        Assert.True(game.Shows<SquadPlayerInfoUI>());
    }

    /// <summary>Zones for who can be put down there, grey for whom the field is closed.</summary>
    [Fact]
    public void The_field_shows_what_it_is_to_the_one_who_is_carried()
    {
        using var game = Open();
        var colors = new HashSet<SKColor> { FieldColor("rest") };
        game.Press("Substitutes");
        game.Grab(Row(game, OnBench(SquadRole.Substitute1)).First<CarryGrip>()!);
        game.Hover("Gully");
        colors.Add(FieldColor("substitute"));
        game.Key(Key.Escape);
        game.Release();
        game.Press("Batting order");
        game.Grab(Row(game, Edited.Batters[0]).First<CarryGrip>()!);
        game.Hover(Row(game, Edited.Batters[3]));
        colors.Add(FieldColor("batter"));
        Assert.Equal(3, colors.Count);

        SKColor FieldColor(string carried)
        {
            game.Pass(0.5f);
            game.Picture($"squad-field-{carried}");
            using var picture = game.Snapshot();
            return picture.GetPixel(343, 910);
        }
    }

    [Fact]
    public void The_bubble_of_a_shirt_tells_what_its_player_learns()
    {
        using var game = Open();
        game.ChangeTeam(static (player, _) =>
            (player.SpecialityID, player.IsTrainingSpeciality, player.CurrentSpecialityTraining) = (Guid.Empty, true, CricketSpeciality.CATCHER));
        game.Hover(game.Find<CarrySpot>("Wicket Keeper"));
        game.WaitFor("Learns: Catcher");
        game.Press("show_condition");
        game.Picture("squad-view-fades");
    }

    [Fact]
    public void Forbidden_places_say_why()
    {
        using var game = Open();
        game.Grab(game.Find<CarrySpot>("Wicket Keeper"));
        game.Pass(0.3f);
        game.Picture("squad-carrying-keeper");
        game.Hover(game.Find<CarrySpot>("Long Stop"));
        game.Picture("squad-refused");
        Assert.True(game.Shows("Somebody has to keep wicket"));
        game.Release();
        Assert.False(game.Shows("Unsaved changes"));
    }

    [Fact]
    public void Nothing_moves_under_the_pointer_at_the_first_change()
    {
        using var game = Open();
        game.Press("PageDot1");
        game.Pass(0.5f);
        var places = PlacesOfTactics();
        game.Press("Very attacking", within: "Batting Mentalilty");
        game.Pass(0.5f);
        Assert.True(game.Shows("Unsaved changes"));
        Assert.Equal(places, PlacesOfTactics());

        Rect[] PlacesOfTactics() => [.. game.Find<TacticPage>().All<TacticChoice>().Select(static choice => choice.WorldRect)];
    }

    [Theory]
    [InlineData("Save", Page.Home, true)]
    [InlineData("Don't save", Page.Home, false)]
    [InlineData("close", Page.Squad, false)]
    public void Who_leaves_with_changes_is_asked(string answer, string page, bool isSaved)
    {
        using var game = Open();
        var opener = Squad.Batters[0];
        SwapBatters(game);
        TopMenu.Instance!.Menu.OpenPage(Page.Home);
        game.Picture("squad-leaving");
        game.Press(answer, within: nameof(ConfirmPopup));
        game.WaitUntil(() => TopMenu.Instance!.Menu.CurrentPage == page);
        Assert.Equal((isSaved, page == Page.Squad), (Squad.Batters[0] != opener, UserManager.Instance.SquadManager.IsDataChanged));
    }

    [Theory]
    [InlineData("Save", true)]
    [InlineData("Don't save", false)]
    [InlineData(null, false)]
    public void Who_closes_the_window_with_changes_is_asked_once(string? answer, bool isSaved)
    {
        using var game = Open();
        var (club, opener) = (UserManager.Instance.ClubData!.ID, Squad.Batters[0]);
        SwapBatters(game);
        game.WaitForAnswers();
        game.Stage.CloseWindow();
        game.WaitUntil(() => game.Shows<ConfirmPopup>());
        Assert.False(game.Stage.IsQuitting);
        game.Pass(1);
        if (answer is null) game.Stage.CloseWindow();
        else game.Press(answer, within: nameof(ConfirmPopup));
        game.WaitUntil(() => game.Stage.IsQuitting);
        game.OnServer(work => Assert.Equal(isSaved, work.Look<SquadData>(club).Batters[0] != opener));
    }

    [Fact]
    public void A_refused_save_says_why_and_keeps_the_changes()
    {
        using var game = Open();
        SwapBatters(game);
        Edited.NewTactics[Guid.NewGuid()] = "Sleep";
        game.Press("Save");
        game.Picture("squad-save-refused");
        game.Press("OK");
        Assert.True(game.Shows("Unsaved changes"));
        game.GoToMatch(minutes: -1);
        game.Press("Save");
        Assert.True(game.Shows("A match of yours is under way") && game.Shows("Unsaved changes"));
    }

    [Fact]
    public void Changes_are_asked_for_before_a_match_and_keep_nobody_from_it()
    {
        using var game = Open();
        var opener = Squad.Batters[0];
        SwapBatters(game);
        game.GoToMatch(minutes: -3);
        game.WaitFor("Save before the match?");
        game.Picture("squad-before-match");
        game.Press("Save", within: nameof(ConfirmPopup));
        game.WaitFor("Your changes are saved.");
        Assert.NotEqual(opener, Squad.Batters[0]);

        SwapBatters(game);
        game.GoToMatch(minutes: 1);
        TopMenu.Instance!.Menu.OpenPage(Page.Live);
        game.WaitUntil(() => TopMenu.Instance!.Menu.CurrentPage == Page.Live, what: "the match");
        Assert.True(UserManager.Instance.SquadManager.IsDataChanged);
    }

    [Fact]
    public void Nobody_is_asked_to_save_a_squad_that_is_locked()
    {
        using var game = Open();
        SwapBatters(game);
        game.GoToMatch(minutes: -3);
        game.WaitFor("Save before the match?");
        game.GoToMatch(minutes: -1.9);
        Assert.True(game.Shows("The squad is locked"));
        Assert.False(UIManager.inst!.HasActivePopup);
    }

    [Fact]
    public void A_grip_carries_at_once_where_the_rest_of_the_row_scrolls()
    {
        using var game = Open();
        game.Press("Batting order");
        var (first, third) = (Edited.Batters[0], Edited.Batters[2]);
        game.Grab(Row(game, first).First<CarryGrip>()!);
        game.Hover(Row(game, third));
        game.Release();
        Assert.Equal((third, first), (Edited.Batters[0], Edited.Batters[2]));
    }

    /// <summary>The off side lies on the left.</summary>
    [Fact]
    public void Places_have_names_of_their_side_of_the_field()
    {
        using var game = TestGame.LoggedIn();
        foreach (var position in FieldPosition.All)
        {
            var (x, name) = (FieldPosRefUI.GetPos(FieldPosRefUI.NameOf(position.Name)).X, LocalizeUtil.Localize($"position_{position.Key}").ToLowerInvariant());
            var side = new[] { "leg", "-on", "mid-wicket" }.Any(name.Contains) ? 1
                : new[] { "-off", "point", "cover", "slip", "gully", "third man" }.Any(name.Contains) ? -1
                : 0;
            Assert.True(side == 0 ? Math.Abs(x) < 5 : x * side > 5, $"{position.Name} is called {name}, at {x}");
        }
    }

    [Fact]
    public void Who_was_sold_elsewhere_leaves_the_open_page()
    {
        using var game = Open();
        SwapBatters(game);
        var sold = Squad.Batters[0];
        game.OnServer(work => work.Get<SquadData>(UserManager.Instance.ClubData!.ID).RemovePlayer(sold));
        game.Press("Save");
        game.WaitFor("Your squad has changed");
        game.Picture("squad-changed-elsewhere");
        game.Press("OK");
        Assert.False(Edited.IsInSquad(sold));
        game.Press("Save");
        game.WaitFor("Your changes are saved.");
    }

    [Fact]
    public void Who_lets_a_player_go_himself_needs_no_news_of_it()
    {
        using var game = Open();
        SwapBatters(game);
        var sold = OnBench(SquadRole.Reserve1);
        game.Press("Substitutes");
        game.Press(Row(game, sold));
        game.WaitUntil(game.Shows<PlayerViewPopup>);
        game.Press("Sell");
        game.Press("Yes");
        game.WaitFor("has left the club");
        game.Pass(1);
        Assert.False(game.Shows("Your squad has changed"));
        Assert.True(game.Shows("Unsaved changes") && !Edited.IsInSquad(sold));
    }

    [Theory]
    [InlineData("EN", 1920, 1080)]
    [InlineData("TH", 900, 1400)]
    [InlineData("EN", 1024, 768)]
    public void All_its_parts_hold_their_texts(string language, int width, int height)
    {
        using var game = Open(language);
        game.ChangeTeam(static (player, _) => player.LastName = "Karunathilaka");
        game.Resize(width, height);
        game.Pass(0.5f);
        foreach (var (index, tab) in new[] { "players", "batting_order", "bowling_order", "substitutes" }.Index())
        {
            game.Press(LocalizeUtil.Localize(tab));
            Look($"{index}");
        }
        game.Press(LocalizeUtil.Localize("players"));
        foreach (var view in new[] { "contract", "fame", "stats" })
        {
            game.Press(LocalizeUtil.Localize(view), within: "table");
            Look(view);
            Assert.All(game.Find<SquadTableContent>().All<PlayerName>(includeHidden: false), static name => Assert.True(name.ActualSize.X > 200));
        }
        game.Press("show_condition");
        game.Press(LocalizeUtil.Localize("powerplay"));
        game.Press("zoom_in");
        Look("zoomed");
        game.Press("zoom_in");
        Look("condition");
        TopMenu.Instance!.Menu.OpenPage(Page.Squad, "tactics");
        game.Pass(1);
        game.Press(LocalizeUtil.Localize("voffensive"), within: "Batting Mentalilty");
        Look("tactics");

        void Look(string name)
        {
            game.Picture($"squad-{name}-{language}-{width}");
            Assert.Empty(game.CutTexts);
            Assert.False(game.Shows("<"), game.Reading);
        }
    }

    private static TestGame Open(string language = "EN")
    {
        var game = TestGame.LoggedIn();
        LocalizationManager.Instance.SetLanguage(language);
        TopMenu.Instance!.Menu.OpenPage(Page.Squad);
        game.WaitUntil(() => TopMenu.Instance!.Menu.CurrentPage == Page.Squad);
        game.Pass(0.5f);
        return game;
    }

    private static void SwapBatters(TestGame game)
    {
        game.Press("Batting order");
        game.Drag(Row(game, Edited.Batters[0]), onto: Row(game, Edited.Batters[4]));
        Assert.True(game.Shows("Unsaved changes"));
    }

    private static CarrySpot Row(TestGame game, Guid player) =>
        game.Find<CarrySpot>(PlayerUtils.GetShortName(Edited.GetPlayerData(player)!), within: "table");

    private static Guid At(string position) => Edited.LineUp.Find(slot => slot.RegularLineUp == position)!.PlayerID;

    private static Guid OnBench(SquadRole role) => Edited.LineUp.Find(slot => slot.Role == role)!.PlayerID;

    private static string Describe(SquadData squad) => Newtonsoft.Json.JsonConvert.SerializeObject(
        (squad.LineUp, squad.Batters, squad.Bolwers, squad.WicketKeepers, squad.NewTactics.OrderBy(static choice => choice.Key)));
}
