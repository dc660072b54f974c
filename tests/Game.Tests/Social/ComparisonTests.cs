using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Players;
using Quendrix.Game.Social.Comparison;
using Quendrix.Game.Tests.Live;
using Quendrix.Game.Tests.Squad;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Account;
using Quendrix.Model.Club;

namespace Quendrix.Game.Tests.Social;

public sealed class ComparisonTests
{
    [Fact]
    public void One_press_on_the_next_opponents_emblem_leads_to_the_comparison()
    {
        using var game = TestGame.LoggedIn();
        game.WaitUntil(game.Shows<ClubEmblem>);
        game.Stage.Nodes(includeHidden: false).OfType<ClubEmblem>().Single(static emblem => emblem.CatchesPointer).Click();
        game.WaitUntil(game.Shows<ClubComparePopup>);
        Assert.NotNull(game.Find<Label>(Opponent.Name!, within: nameof(ClubComparePopup)));

        var (stadium, fans) = ("", "");
        game.OnServer(work => (stadium, fans) = (work.Look<ClubData>(Opponent.ID).StadiumName, work.Look<ClubData>(Opponent.ID).FanClub));
        game.Scroll(Localize("team_value"), 10);
        Assert.True(game.Shows(stadium) && game.Shows(fans));

        game.Press(Localize("squad"), within: nameof(ClubComparePopup));
        Assert.Equal(11, game.Stage.Nodes(includeHidden: false).OfType<ClubCompareCricketField>().Single().Children.OfType<JerseyImage>().Count());
        game.Press(Localize("regular_play"));
        Assert.True(game.Shows(Localize("in_mode_regular")));

        // His name leads there too.
        game.Press("close");
        game.WaitUntil(() => !game.Shows<ClubComparePopup>());
        game.Press(Opponent.Name!);
        game.WaitUntil(game.Shows<ClubComparePopup>);
    }

    [Fact]
    public void A_double_click_on_an_emblem_compares_once()
    {
        using var game = TestGame.LoggedIn();
        game.WaitUntil(game.Shows<ClubEmblem>);
        var emblem = game.Stage.Nodes(includeHidden: false).OfType<ClubEmblem>().Single(static emblem => emblem.CatchesPointer);
        game.DoubleClick(emblem);
        game.WaitUntil(game.Shows<ClubComparePopup>);
        game.Pass(1);
        Assert.Single(UIManager.inst!.Popups);
    }

    [Fact]
    public void A_club_that_is_gone_is_told_and_no_popup_opens()
    {
        using var game = TestGame.LoggedIn();
        IClubComparison.Compare(Guid.NewGuid());
        game.WaitFor(Localize("error_club_gone"));
        Assert.False(game.Shows<ClubComparePopup>());
    }

    [Fact]
    public void Neither_the_own_club_nor_a_cups_guest_can_be_pressed()
    {
        using var game = TestGame.LoggedIn();
        game.WaitUntil(static () => Opponent.ID != Guid.Empty);
        Assert.True(IClubComparison.CanCompare(Opponent.ID));
        Assert.False(IClubComparison.CanCompare(UserManager.Instance.ClubData!.ID));
        Assert.False(IClubComparison.CanCompare(GuestClub.Mark(Guid.NewGuid())));
    }

    [Fact]
    public void A_club_can_be_asked_to_be_a_friend_and_asked_no_more()
    {
        using var game = TestGame.LoggedIn();
        game.WaitUntil(static () => Opponent.ID != Guid.Empty);
        Open();
        game.Press(Localize("add_friend"));
        game.WaitFor(Localize("cancel_request"));
        game.Press("close");
        game.WaitUntil(() => !game.Shows<ClubComparePopup>());
        Open();
        game.Press(Localize("cancel_request"));
        game.WaitFor(Localize("add_friend"));

        void Open()
        {
            IClubComparison.Compare(Opponent.ID);
            game.WaitUntil(game.Shows<ClubComparePopup>);
            game.Pass(0.5f);
        }
    }

    /// <summary>It can be opened from a match report, which would stay above the page.</summary>
    [Theory]
    [InlineData("visit_ground_of", Page.VisitGround)]
    [InlineData("train", Page.Training)]
    public void Whoever_goes_to_a_page_from_popups_above_each_other_sees_it(string button, string page)
    {
        using var game = TestGame.LoggedIn();
        game.WaitUntil(static () => Opponent.ID != Guid.Empty);
        var (match, opponent) = (MatchDataManager.Instance.NextMatch, Opponent.ID);
        game.GoToMatch(minutes: 3.5);
        game.WaitUntil(static () => IPageMenu.Current!.CurrentPage == Page.Live);
        game.Pass(2);
        game.Clock.Advance(DataManager.Instance.ClockOf(match).EndTime - DataManager.Instance.ServerTime);
        game.WaitForReport();
        IClubComparison.Compare(opponent);
        game.WaitUntil(game.Shows<ClubComparePopup>);
        if (page == Page.Training) PlayerViewPopup.Open(UserManager.Instance.SquadData.Players[0]);

        game.Press(Localize(button));
        game.WaitUntil(() => IPageMenu.Current!.CurrentPage == page);
        game.Pass(1);
        Assert.Empty(UIManager.inst!.Popups);
        Assert.Equal(page, IPageMenu.Current!.CurrentPage);
    }

    private static ClubInfoData Opponent => MatchDataManager.Instance.NextMatch.OpponentOf(UserManager.Instance.ClubData!.ID);
}
