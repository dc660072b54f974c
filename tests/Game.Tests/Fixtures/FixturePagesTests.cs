using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Fixtures.Lists;
using Quendrix.Game.Fixtures.Preview;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;

namespace Quendrix.Game.Tests.Fixtures;

public sealed class FixturePagesTests
{
    [Theory]
    [InlineData("EN", 1920, 1080)]
    [InlineData("TH", 1024, 768)]
    public void A_season_can_be_followed_from_preview_to_table(string language, int width, int height)
    {
        using var game = TestGame.LoggedIn();
        LocalizationManager.Instance.SetLanguage(language);
        game.Resize(width, height);
        Open(game, Page.Fixtures);
        Look(game, $"fixtures-{language}");

        game.Press(Localize("my_matches"));
        game.Press("15/3");
        game.WaitUntil(() => game.Shows<MatchPreviewPopup>());
        game.Pass(0.5f);
        Look(game, $"preview-{language}");
        game.Press(Localize("opponent"));
        Look(game, $"preview-opponent-{language}");
        game.Press("close");

        game.Clock.Advance(TimeSpan.FromMinutes(45));
        MatchDataManager.Instance.ReloadFixtures();
        game.Pass(1);
        Open(game, Page.League);
        game.Pass(1);
        Look(game, $"league-{language}");
        game.Press(Localize("league_rules"));
        game.Pass(0.5f);
        Look(game, $"league-rules-{language}");
        game.Press("close");
        IPageMenu.Current!.OpenPage(Page.League, "league_matches");
        game.Pass(1);
        Look(game, $"league-matches-{language}");
    }

    [Fact]
    public void A_match_of_others_begins_while_one_looks_and_tells_when_its_result_comes()
    {
        using var game = TestGame.LoggedIn();
        var match = new MatchData
        {
            ID = Guid.NewGuid(), Time = DataManager.Instance.ServerTime.AddSeconds(3), HomeClub = Club("Harbour Lions"), AwayClub = Club("Galle Anchors"),
        };
        var list = new FixtureView("no_matches") { Place = Place.Inside(BaseContentCanvas.Room), Items = [new MatchListItem(null, match)] };
        UIManager.inst!.Add(list);
        game.Pass(1);
        Assert.False(game.Shows("LIVE"));
        game.Pass(4);
        Assert.True(game.Shows("LIVE"));
        game.Press("Galle Anchors");
        game.Pass(0.5f);
        Assert.True(game.Shows("This match is being played. The result comes in 10 min."), game.Reading);
        Assert.Equal(Page.Home, IPageMenu.Current!.CurrentPage);
    }

    private static ClubInfoData Club(string name) => new() { ID = Guid.NewGuid(), Name = name };

    private static void Open(TestGame game, string page)
    {
        IPageMenu.Current!.OpenPage(page);
        game.WaitUntil(() => IPageMenu.Current.CurrentPage == page);
        game.Pass(1);
    }

    private static void Look(TestGame game, string name)
    {
        game.Picture(name);
        Assert.Empty(game.CutTexts);
    }
}
