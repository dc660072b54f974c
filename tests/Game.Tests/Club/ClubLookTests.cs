using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Account;
using Quendrix.Model.Club;
using Quendrix.Model.Squad;
using Quendrix.Server.Squad;
using Quendrix.Server.World;

namespace Quendrix.Game.Tests.Club;

/// <summary>The club's pages as players see them, new and with a history.</summary>
public sealed class ClubLookTests
{
    [Theory]
    [InlineData("EN", 1920, 1080)]
    [InlineData("TH", 1920, 1080)]
    [InlineData("EN", 1024, 768)]
    [InlineData("TH", 1024, 768)]
    public void Pages_and_popups_hold_their_texts(string language, int width, int height)
    {
        using var game = TestGame.LoggedIn();
        LocalizationManager.Instance.SetLanguage(language);
        game.Resize(width, height);
        game.WaitUntil(static () => UserManager.Instance.EmblemAndJerseyPartsLoaded);
        Open("club_shelf", "new");

        game.OnServer(static work =>
        {
            var club = UserManager.Instance.ClubData!.ID;
            work.Get<ClubData>(club).LastUnlockedFame = 1600;
            work.Tell(new FameGrown(club, Before: 0, Fame: 1600));
            foreach (var place in new[] { 3, 1, 1 }) work.Tell(new SeasonEnded(club, place, Level: 4));
            (work.Get<ClubData>(club).OrangeTrophyReward, work.Get<ClubData>(club).PurpleTrophyReward) = (3, 1);
            work.Get<ClubData>(club).Trophies.Add(new Trophy { Kind = TrophyKind.Cup, Place = 1, Count = 12 });
            UserManager.Instance.ClubData = SquadData.Clone(work.Get<ClubData>(club));
        });
        UserManager.Instance.TellChange();
        Look("shelf");
        UserManager.Instance.UserData!.ActiveAchievementSticker = DataManager.Instance.Achievements.Take(3).Index()
            .ToDictionary(static entry => entry.Index + 1, static entry => entry.Item.ID);
        UserManager.Instance.TellChange();
        Look("shelf-full");
        Open("club_details", "details");
        game.Press(Localize("change_club_details"));
        Look("details-popup");
        game.Press(Localize("cancel"));
        Open("club_inventory", "inventory");
        game.Press(UserManager.Instance.ClubData!.ActiveJersey);
        Look("worn");
        game.Press("close");

        IPageMenu.Current!.OpenPage(Page.ClubShop, "jerseys");
        game.WaitFor("Harbour");
        Look("shop-jerseys");
        game.Press("P5");
        Look("buy");
        game.Press(Localize("cancel"));
        game.Press(Localize("jersey_design"));
        Look("jersey-cut");
        foreach (var tab in new[] { "part_pattern", "part_colours" })
        {
            game.Press(Localize("by_chance"));
            game.Press(Localize(tab));
            Look($"jersey-{tab}");
        }
        game.Press(Localize("take_for_free"));
        Look("jersey-offer");
        game.Press(Localize("take_for_free"), within: "BuyJerseyPopup");
        game.WaitFor(Localize("great"));
        Look("jersey-bought");
        game.Press(Localize("great"));

        IPageMenu.Current!.OpenPage(Page.ClubShop, "emblem");
        game.WaitFor("Night Watch");
        Look("shop-emblems");
        game.Press(Localize("emblem_design"));
        foreach (var tab in new[] { "part_shape", "part_pattern", "part_colours", "part_symbol", "part_symbol_colour" })
        {
            game.Press(Localize("by_chance"));
            game.Press(Localize(tab));
            Look($"emblem-{tab}");
        }

        void Open(string subPage, string name)
        {
            IPageMenu.Current!.OpenPage(Page.Club, subPage);
            game.WaitFor(Localize(subPage));
            Look(name);
        }

        void Look(string name)
        {
            game.Pass(1);
            game.Picture($"club-{name}-{language}-{width}");
            Assert.Empty(game.CutTexts);
        }
    }
}
