/*
 * Plays a logged-in game, visits three pages, buys another emblem and visits them again, comparing
 * the sprites of the emblem images each page shows. The first round is needed for the second: it
 * opens the pages while the old emblem is active, so a page that held on to it would be caught
 * later. Between steps the test waits for the game's own state to change, because the next read
 * relies on it.
 */
using Quendrix.Game.Club;
using Quendrix.Game.Club.Items;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Club;

namespace Quendrix.Game.Tests.Club;

/// <summary>A club that changes its emblem is known by the new one on all pages, also on those that were open before.</summary>
public sealed class EverywhereTests
{
    private static readonly string[] Pages = [Page.Home, Page.Fixtures, Page.League];

    [Fact]
    public void No_page_shows_the_old_emblem()
    {
        using var game = TestGame.LoggedIn();
        game.WaitUntil(static () => UserManager.Instance.EmblemAndJerseyPartsLoaded);
        // Has to be read before the purchase, since the current emblem is a different one
        // afterwards.
        var old = EmblemManager.GetEmblemImage(ClubEmblemHelper.GetCurrentEmblem());
        foreach (var page in Pages) Assert.Contains(Open(page), image => old.Equals(image.Sprite));

        Collection.Emblems.Buy(new ClubEmblemData(EmblemManager.AllUniqueEmblems![0]), static () => { });
        // Passes only if the first unique emblem has the ID R1 and buying it also makes it the
        // active one, with no further step.
        game.WaitUntil(static () => UserManager.Instance.ClubData!.ActiveEmblemID == "R1");
        var now = EmblemManager.GetEmblemImage(ClubEmblemHelper.GetCurrentEmblem());
        foreach (var page in Pages)
        {
            var images = Open(page);
            Assert.True(images.Any(image => now.Equals(image.Sprite)) && !images.Any(image => old.Equals(image.Sprite)), page);
        }

        List<EmblemImage> Open(string page)
        {
            IPageMenu.Current!.OpenPage(page);
            game.WaitUntil(() => IPageMenu.Current!.CurrentPage == page && game.Shows<EmblemImage>());
            game.Pass(1);
            // Hidden nodes are left out, so that an emblem on a page not showing at the moment
            // doesn't count for this one.
            return [.. game.Stage.Nodes(includeHidden: false).OfType<EmblemImage>()];
        }
    }
}
