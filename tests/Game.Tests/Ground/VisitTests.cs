using Quendrix.Engine.Input;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Ground.Scene;
using Quendrix.Game.Ground.Visits;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Account;
using Quendrix.Model.Ground;
using Quendrix.Server.Ground;
using Quendrix.Server.World;

namespace Quendrix.Game.Tests.Ground;

/// <summary>A manager looks round at a friend's, and helps him to build.</summary>
public sealed class VisitTests
{
    [Theory]
    [InlineData(FacilityType.Therapy, "EN", 1920, 1080)]
    [InlineData(FacilityType.Therapy, "TH", 1024, 768)]
    [InlineData(FacilityType.ParkingLot, "EN", 1920, 1080)]
    [InlineData(FacilityType.ParkingLot, "EN", 1024, 768)]
    public void A_plan_is_given_and_pays_in_rest_packs(FacilityType building, string language, int width, int height)
    {
        using var game = TestGame.LoggedIn();
        LocalizationManager.Instance.SetLanguage(language);
        game.Resize(width, height);
        var friend = Befriend(game, building);

        IPageMenu.Current!.OpenPage(Page.VisitGround, subject: friend);
        game.WaitFor("3/3");
        Look("visit");
        game.Press("use_plan");
        Look("visit-question");
        game.Press(Localize("yes"));
        game.Pass(1.2f);
        game.Picture($"ground-visit-ticket-{building}-{language}-{width}");
        game.Pass(4);
        Look("visit-helped");
        Assert.Equal((2, 23), (UserManager.Instance.UserData!.ConstructionPlanTicket, UserManager.Instance.UserData.recoveryPacks));
        Assert.True(game.Shows("2/3"));

        game.Press(Localize("construction_plan_watch"));
        game.WaitFor(Localize("ok"));
        Look("visit-plan");
        game.Press(Localize("ok"));
        game.WaitFor("3/3");
        game.Find<Button>($"{building}").Click();
        Look("visit-building");
        game.Press("close");
        game.Press("back");
        game.WaitUntil(static () => IPageMenu.Current!.CurrentPage == Page.Home);

        void Look(string name)
        {
            game.Pass(2);
            for (var tries = 0; tries < 40 && !game.Find<MainGround3D>().IsFine; tries++)
            {
                game.Picture($"ground-{name}-{building}-{language}-{width}");
                game.Pass(0.2f);
            }
            game.Picture($"ground-{name}-{building}-{language}-{width}");
            Assert.Empty(game.CutTexts);
        }
    }

    [Fact]
    public void A_club_that_is_gone_leads_back()
    {
        using var game = TestGame.LoggedIn();
        IPageMenu.Current!.OpenPage(Page.VisitGround, subject: Guid.NewGuid());
        Assert.Equal(Page.VisitGround, IPageMenu.Current.CurrentPage);
        game.WaitFor(Localize("ok"));
        game.Picture("ground-visit-nobody");
        Assert.Equal(Page.Home, IPageMenu.Current.CurrentPage);
    }

    [Fact]
    public void Whoever_comes_back_from_another_page_sees_the_ground_again_and_can_end_the_game_there()
    {
        using var game = TestGame.LoggedIn();
        IPageMenu.Current!.OpenPage(Page.VisitGround, subject: Befriend(game, FacilityType.Therapy));
        game.WaitUntil(() => !game.Find<MainGround3D>().IsEmpty);
        IPageMenu.Current.OpenPage(Page.League);
        game.Pass(1);
        IPageMenu.Current.BackToPreviousPage();
        game.WaitUntil(() => !game.Find<MainGround3D>().IsEmpty);
    }

    [Fact]
    public void From_ground_to_ground_one_comes_back_the_same_way()
    {
        using var game = TestGame.LoggedIn();
        Guid[] clubs = [];
        game.OnServer(work => clubs = [.. work.Look<League>(work.Look<ClubData>(UserManager.Instance.ClubData!.ID).LeagueID).Bots.Take(2)]);
        IPageMenu.Current!.OpenPage(Page.Squad);
        foreach (var club in clubs) IPageMenu.Current.OpenPage(Page.VisitGround, subject: club);
        game.WaitUntil(() => !game.Find<MainGround3D>().IsEmpty);
        game.Key(Key.Escape);
        Assert.Equal((Page.VisitGround, clubs[0]), (IPageMenu.Current.CurrentPage, game.Find<VisitGround>().CurrentSubject));
        game.WaitUntil(() => !game.Find<MainGround3D>().IsEmpty);
        game.Key(Key.Escape);
        Assert.Equal(Page.Squad, IPageMenu.Current.CurrentPage);
    }

    /// <summary>He has just begun with a building that takes a day.</summary>
    private static Guid Befriend(TestGame game, FacilityType building)
    {
        var (own, friend) = (UserManager.Instance.ClubData!.ID, Guid.Empty);
        game.OnServer(work =>
        {
            friend = work.Look<League>(work.Look<ClubData>(own).LeagueID).Bots[0];
            work.Get<ClubData>(own).FriendList.Add(friend);
            var ground = work.Get<NeighbourGround>(friend);
            (ground.Levels[building], ground.Building, ground.Done) = (6, building, work.Now.AddDays(1));
        });
        UserManager.Instance.ClubData.FriendList.Add(friend);
        return friend;
    }
}
