using Quendrix.Game.Core;
using Quendrix.Game.Players.Older;
using Quendrix.Game.Ui;

namespace Quendrix.Game.Tests.Players;

public class PlayerTabsTests
{
    [Fact]
    public void More_stars_mean_better_skills_and_offers_lead_nowhere()
    {
        using var game = TestGame.LoggedIn();
        var player = UserManager.Instance.SquadData.Players[0];
        (player.CA, player.Attributes["Batting"]) =
            (DataManager.Instance.Quality.GetCAFromPercent(2 * DataManager.Instance.Quality.QualityStarPercentRange), 0);
        UIManager.inst!.Show(new PlayerTabsPopup(player));
        game.WaitFor("(2.00)");
        while (!game.Shows("(3.00)")) game.Press("plus");
        game.Picture("older-trainer");

        game.Press("Offers");
        game.Press("2 offers");
        game.Pass(1);
        game.Picture("older-offers");
        game.Press("Set a price");
        game.Press("Confirm");
        game.WaitFor("He goes for");
        game.Press("Confirm");
        game.WaitFor("Nobody has made an offer for him.");
        Assert.Contains(player, UserManager.Instance.SquadData.Players);
    }
}
