using Quendrix.Engine.Input;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Social.Comparison;
using Quendrix.Game.Social.Fame;
using Quendrix.Game.Social.Friends;
using Quendrix.Game.Social.Rankings;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Account;
using Quendrix.Model.Club;
using Quendrix.Server.Data;
using Quendrix.Server.World;

namespace Quendrix.Game.Tests.Social;

public sealed class SocialLookTests
{
    [Theory]
    [InlineData("EN", 1920, 1080)]
    [InlineData("TH", 1920, 1080)]
    [InlineData("EN", 1024, 768)]
    [InlineData("TH", 1024, 768)]
    public void Two_clubs_are_compared(string language, int width, int height)
    {
        using var game = TestGame.LoggedIn();
        LocalizationManager.Instance.SetLanguage(language);
        game.Resize(width, height);
        game.WaitUntil(() => MatchDataManager.Instance.NextMatch.ID != Guid.Empty);
        var match = MatchDataManager.Instance.NextMatch;
        IClubComparison.Compare(match.HomeClub.ID == UserManager.Instance.ClubData!.ID ? match.AwayClub.ID : match.HomeClub.ID);
        game.WaitUntil(game.Shows<ClubComparePopup>);
        foreach (var tab in new[] { "overview", "shelf", "squad" })
        {
            game.Press(Localize(tab), within: nameof(ClubComparePopup));
            game.Pass(2);
            game.Picture($"compare-{tab}-{language}-{width}");
            Assert.Empty(game.CutTexts);
        }
    }

    [Theory]
    [InlineData("EN", 1920, 1080)]
    [InlineData("TH", 1920, 1080)]
    [InlineData("EN", 1024, 768)]
    public void Friends_requests_and_searches_have_their_places(string language, int width, int height)
    {
        using var game = TestGame.LoggedIn();
        game.OnServer(static work => MakeFriends(work, UserManager.Instance.ClubData!.ID, 9));
        LocalizationManager.Instance.SetLanguage(language);
        game.Resize(width, height);
        game.Clock.Advance(TimeSpan.FromMinutes(10));
        IPageMenu.Current!.OpenPage(Page.Friends);
        game.WaitUntil(game.Shows<FriendContent>);
        Look("list");
        game.Press("search_friend");
        game.Type("l");
        game.Key(Key.Enter);
        Look("search");
        game.Press(Localize("mentor"));
        Look("trainees");
        game.Press(Localize("rewards"));
        Look("tasks");
        Assert.Empty(game.CutTexts);

        void Look(string name)
        {
            game.Pass(1);
            game.Picture($"friends-{name}-{language}-{width}");
        }
    }

    [Theory]
    [InlineData("EN", 1920, 1080)]
    [InlineData("TH", 1024, 768)]
    public void Rankings_keep_the_own_club_in_sight(string language, int width, int height)
    {
        using var game = TestGame.LoggedIn();
        game.OnServer(static work => MakeFriends(work, UserManager.Instance.ClubData!.ID, 9));
        LocalizationManager.Instance.SetLanguage(language);
        game.Resize(width, height);
        IPageMenu.Current!.OpenPage(Page.Rankings);
        game.WaitUntil(game.Shows<RankingsPage>);
        Look("cup_today_tab");
        Look("cup_alltime_tab");
        Look("league_tab");
        game.Press(Localize("ranking_leagueconsecutivewon"));
        Look("league_tab");
        Look("alliance_tab");
        Look("fame_tab");
        game.Press("info");
        game.Pass(1);
        game.Picture($"fame-info-{language}-{width}");
        UserManager.Instance.ClubData!.GiftItem.EmblemGift[Guid.NewGuid()] = new ClubEmblemData(IdentityCatalogue.Emblems[^2]) { Owned = 1 };
        UserManager.Instance.ClubData.GiftItem.JerseyGift[Guid.NewGuid()] = new ClubJerseyData(IdentityCatalogue.Jerseys[^2]) { Owned = 1 };
        UIManager.inst!.Show(new ClubTierPopup(TierChangeType.TierUp));
        game.Pass(1);
        game.Picture($"fame-popup-{language}");

        void Look(string tab)
        {
            game.Press(Localize(tab));
            game.Pass(1);
            game.Picture($"rankings-{tab}-{language}-{width}");
        }
    }

    [Fact]
    public void The_names_of_famous_clubs_have_room()
    {
        using var game = TestGame.LoggedIn();
        game.OnServer(static work => work.Get<ClubData>(UserManager.Instance.ClubData!.ID).Name = "Stellenbosch Stonecutters");
        IPageMenu.Current!.OpenPage(Page.Rankings);
        game.WaitUntil(game.Shows<RankingsPage>);
        game.Press(Localize("fame_tab"));
        game.Pass(1);
        game.Picture("fame-names");
        Assert.Empty(game.CutTexts);
    }

    /// <summary>An experienced manager with friends of all levels, and more trainees than are listed.</summary>
    private static void MakeFriends(Work work, Guid club, int count)
    {
        var own = work.Get<ClubData>(club);
        own.ManagerLevel = 8;
        own.FriendList = [.. work.All<Neighbour>().Take(count).Select(static friend => friend.Club)];
        own.TraineeClubsID.AddRange(Neighbours.Of(work).Take(25).Select(static trainee => trainee.Club));
    }
}
