using Quendrix.Engine.Input;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Ground;
using Quendrix.Game.Ground.Scene;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Ground;
using Quendrix.Server.Account;

namespace Quendrix.Game.Tests.Ground;

/// <summary>A manager raises his buildings.</summary>
public sealed class GroundPageTests
{
    private static ClubData Club => UserManager.Instance.ClubData!;

    private static UserData User => UserManager.Instance.UserData!;

    [Fact]
    public void The_ground_opens_again_with_fine_edges()
    {
        using var game = TestGame.LoggedIn();
        IPageMenu.Current!.OpenPage(Page.Ground);
        game.WaitUntil(() =>
        {
            game.Snapshot().Dispose();
            return game.Find<MainGround3D>().IsFine;
        });
        IPageMenu.Current.OpenPage(Page.League);
        game.Pass(1);
        IPageMenu.Current.OpenPage(Page.Ground);
        game.Snapshot().Dispose();
        Assert.True(game.Find<MainGround3D>().IsFine);
    }

    /// <summary>Another building's card is open meanwhile, and the game asks once.</summary>
    [Fact]
    public void A_building_is_finished_before_the_players_eyes()
    {
        using var game = Open();
        Press(game, "ParkingLot");
        game.Press("Build level 2");
        game.WaitFor("Finish now");
        Assert.Equal((FacilityType.ParkingLot, 2650), (Club.CurrentFacilityUpgrade, User.money));

        game.Press("close");
        Press(game, "ClubUtilities");
        game.WaitFor("Builders are free in");
        game.Press("Build level 2");
        Assert.True(game.Shows("one building at a time"));
        game.Pass(3);
        BeDoneIn(game, TimeSpan.FromMinutes(1));
        game.Clock.Advance(TimeSpan.FromMinutes(1));
        game.WaitFor("Car park has reached level 2!");
        Assert.Equal((2, FacilityType.None), (Club.Ground[FacilityType.ParkingLot], Club.CurrentFacilityUpgrade));
        Assert.False(game.Shows("Builders are free in"));
        game.Pass(30);
        Assert.False(game.Shows("has reached"));
    }

    /// <summary>The button that begins the next level appears where the pointer is.</summary>
    [Fact]
    public void Who_wants_to_finish_a_building_that_is_just_done_begins_no_other()
    {
        using var game = Open();
        game.OnServer(static work => work.Get<ClubData>(Club.ID).ManagerLevel = 20);
        Club.ManagerLevel = 20;
        Press(game, "ParkingLot");
        game.Press("Build level 2");
        game.WaitFor("Finish now");
        game.Pass(1);
        game.Hover("Finish now");
        BeDoneIn(game, TimeSpan.FromSeconds(1));
        game.WaitFor("Build level 3");
        game.WaitForAnswers();
        Click();
        PressEnter();
        Assert.Equal(FacilityType.None, Club.CurrentFacilityUpgrade);
        game.Pass(1);
        PressEnter();
        Assert.Equal(FacilityType.ParkingLot, Club.CurrentFacilityUpgrade);

        void PressEnter()
        {
            game.Stage.Keyboard.FocusByKeys(game.Find<TextButton>("BuildButton"));
            game.Key(Key.Enter);
            game.WaitForAnswers();
        }

        void Click()
        {
            game.Frames(2);
            game.Stage.Pointer.Press();
            game.Frames(2);
            game.Stage.Pointer.Release();
            game.Pass(0.2f);
            game.WaitForAnswers();
        }
    }

    [Theory]
    [InlineData("ParkingLot", false)]
    [InlineData("HealthCare", true)]
    public void A_double_click_builds_once(string building, bool isAsked)
    {
        using var game = Open();
        Press(game, building);
        game.Grab("BuildButton");
        for (var i = 0; i < 2; i++)
        {
            game.Stage.Pointer.Release();
            game.Frames(2);
            game.Stage.Pointer.Press();
            game.Frames(2);
        }
        game.Release();
        if (isAsked)
        {
            Assert.Single(UIManager.inst!.Popups.OfType<ConfirmPopup>());
            game.Press("Yes");
        }
        game.WaitFor("Finish now");
        Assert.False(game.Shows("one building at a time"));
        game.WaitUntil(static () => !UIManager.inst!.Popups.Any(), what: "no question");
    }

    [Fact]
    public void A_card_tells_what_a_building_brings_or_why_it_brings_nothing()
    {
        using var game = Open();
        Press(game, "ParkingLot");
        game.WaitFor("Home match, tickets at");
        game.Press("close");
        Press(game, "Stadium");
        Press(game, "Stadium");
        game.WaitFor("At each home match");
        game.Press("Build level 2");
        game.WaitFor("Finish now");
        // With still another level there are more seats than fans.
        game.OnServer(static work => work.Get<ClubData>(Club.ID).Ground[FacilityType.Stadium]++);
        game.WaitFor("At each home match");
        game.Press("Finish now");
        game.Press("Yes");
        game.WaitFor("All fans have room already");
    }

    /// <summary>Of all cards this one says most. Its button is in sight all the same.</summary>
    [Theory]
    [InlineData("EN")]
    [InlineData("TH")]
    public void Who_wants_more_than_one_building_hears_that_the_builders_are_busy(string language)
    {
        using var game = Open();
        LocalizationManager.Instance.SetLanguage(language);
        game.WaitFor(Localize("ParkingLot"));
        Press(game, "ParkingLot");
        game.Press("BuildButton");
        game.WaitFor(Localize("finish_now"));
        game.Press("close");
        Press(game, "HealthCare");
        game.WaitFor(Localize("builders_free_in"));
        game.Press("BuildButton");
        Assert.True(game.Shows(Localize("build_one")));
        game.Picture($"ground-busy-{language}");
        var button = game.Find<TextButton>("BuildButton").WorldRect;
        Assert.Equal(button, button.Common(game.Find<GroundPage>().WorldRect));
    }

    /// <summary>As by a friend's plan.</summary>
    [Fact]
    public void What_was_finished_meanwhile_is_told_at_the_next_look()
    {
        using var game = Open();
        IPageMenu.Current!.OpenPage(Page.Home);
        game.Pass(1);
        Club.Ground[FacilityType.Therapy]++;
        IPageMenu.Current.OpenPage(Page.Ground);
        game.WaitFor("Therapy has reached level 2!");
    }

    [Fact]
    public void Tokens_finish_a_building_only_if_there_are_enough()
    {
        using var game = Open();
        Press(game, "Therapy");
        game.Press("Build level 2");
        game.Press("Yes");
        game.WaitFor("Finish now");
        game.OnServer(static work => work.Get<ManagerAccount>(User.ID).User.goldCoin = 2);
        game.Press("Finish now");
        game.Press("Yes");
        game.WaitFor("OK");
        Assert.False(game.Shows("has reached"));
        Assert.Equal((1, 60), (Club.Ground[FacilityType.Therapy], User.goldCoin));
        game.Press("OK");

        game.OnServer(static work => work.Get<ManagerAccount>(User.ID).User.goldCoin = 60);
        game.Press("Finish now");
        game.Pass(0.5f);
        game.Picture("ground-finish-now");
        game.Press("Yes");
        game.WaitFor("Therapy has reached level 2!");
        Assert.Equal((2, 57), (Club.Ground[FacilityType.Therapy], User.goldCoin));
    }

    /// <summary>Two hours are more than the building takes.</summary>
    [Fact]
    public void A_video_finishes_a_small_building()
    {
        using var game = Open();
        Press(game, "Stadium");
        Press(game, "Field");
        game.Press("Build level 2");
        game.WaitFor("Finish now");
        game.Press("−2 h");
        game.WaitFor("Field has reached level 2!");
    }

    [Fact]
    public void Steps_lead_into_the_stadium_and_out_again()
    {
        using var game = Open();
        Press(game, "Stadium");
        Assert.False(game.Shows("Therapy"));
        Press(game, "Field");
        game.WaitFor("Injuries at home");
        game.Press("zoom_out");
        game.WaitFor("Broadcasting");
        game.Key(Key.Escape);
        game.WaitFor("Therapy");
        Assert.Equal(Page.Ground, IPageMenu.Current!.CurrentPage);
        game.Key(Key.Escape);
        game.WaitUntil(static () => IPageMenu.Current!.CurrentPage == Page.Home);
    }

    /// <summary>Without it they would hang in the air.</summary>
    [Fact]
    public void Labels_come_with_the_ground()
    {
        using var game = TestGame.LoggedIn();
        IPageMenu.Current!.OpenPage(Page.Ground);
        game.Picture("ground-coming");
        if (game.Find<MainGround3D>().IsEmpty) Assert.False(game.Shows("Car park"));
        game.WaitFor("Car park");
        Assert.False(game.Find<MainGround3D>().IsEmpty);
    }

    /// <summary>High buildings leave little room, and the stadium's crane stands near the fan shop.</summary>
    [Fact]
    public void No_label_hides_another_from_whatever_side()
    {
        using var game = TestGame.LoggedIn();
        foreach (var facility in Club.Ground.Keys.ToList()) Club.Ground[facility] = 9;
        (Club.CurrentFacilityUpgrade, Club.FacilityUpgradeDoneDate) = (FacilityType.Stadium, DataManager.Instance.ServerTime.AddDays(2));
        IPageMenu.Current!.OpenPage(Page.Ground);
        game.WaitFor("Car park");
        for (var angle = 0; angle < 360; angle += 15)
        {
            game.Pass(0.05f);
            var labels = new[] { "Stadium", "ParkingLot", "ClubUtilities", "HealthCare", "Therapy" }.Select(name => game.Find<Button>(name).WorldRect).ToList();
            Assert.All(labels, label => Assert.Single(labels, label.Overlaps));
            game.Find<MainGround3D>().Turn(15);
        }
    }

    [Fact]
    public void The_stadium_gets_another_name()
    {
        using var game = Open();
        // The top bar makes room for what the server tells, and the button moves.
        game.WaitForAnswers();
        game.Pass(1);
        game.Press("edit");
        game.WaitUntil(() => game.Shows<StadiumNameEditPopup>());
        game.Press(game.Find<InputField>());
        game.Key(Key.A, command: true);
        game.Type("  Lantern  Park!");
        game.Press("Confirm");
        game.WaitUntil(() => !game.Shows<StadiumNameEditPopup>());
        Assert.Equal(("Lantern Park", 50), (Club.StadiumName, User.goldCoin));
        Assert.True(game.Shows("Lantern Park"));
    }

    private static TestGame Open()
    {
        var game = TestGame.LoggedIn();
        IPageMenu.Current!.OpenPage(Page.Ground);
        game.WaitFor("Car park");
        return game;
    }

    /// <summary>Labels move with the camera, and when the buildings come, so that a pointer could miss them.</summary>
    private static void Press(TestGame game, string building)
    {
        game.Find<Button>(building).Click();
        game.Pass(1);
    }

    /// <summary>Long before the next match, which has a message of its own.</summary>
    private static void BeDoneIn(TestGame game, TimeSpan time)
    {
        game.OnServer(work => work.Get<ClubData>(Club.ID).FacilityUpgradeDoneDate = work.Now + time);
        Club.FacilityUpgradeDoneDate = DataManager.Instance.ServerTime + time;
        UserManager.Instance.TellChange();
    }
}
