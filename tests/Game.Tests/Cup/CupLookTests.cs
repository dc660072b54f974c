using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Cup.Prizes;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Cup;

namespace Quendrix.Game.Tests.Cup;

public class CupLookTests
{
    [Theory]
    [InlineData("EN", 1920, 1080)]
    [InlineData("TH", 1024, 768)]
    public void What_speaks_against_a_match_is_told_before_it(string language, int width, int height)
    {
        using var game = TestGame.LoggedIn();
        LocalizationManager.Instance.SetLanguage(language);
        game.Resize(width, height);
        foreach (var (i, player) in UserManager.Instance.SquadData.LineUpPlayers.Index().ToList())
        {
            if (i < 4) player.Condition = 20 + i;
            if (i is 5 or 6) (player.InjuryID, player.RecoveryRemain) = (1, i);
        }
        IPageMenu.Current!.OpenPage(Page.Cup);
        game.WaitFor(Localize("cup_1h"));
        game.Pass(1);
        game.Picture($"cup-page-{language}");

        game.Press(Localize("cup_lobby_play_button"), within: Localize("cup_2h"));
        Look("cup_confirm_title", "warning");
        game.Press(Localize("proceed"));
        Look("tired_players", "tired");
        game.Press(Localize("play_anyway"));
        Look("injured_players", "injured");
        game.Press(Localize("swap_injured_player_out"));
        game.WaitFor(Localize("back_to_cup"));
        game.Pass(1);
        game.Picture($"cup-squad-{language}");
        game.Press("back");
        game.WaitFor(Localize("cup_1h"));
        Assert.False(game.Shows(Localize("back_to_cup")));

        UIManager.inst!.Show(new CupResultPopup(new UnclaimedCupReward
        {
            CupName = "4 Hour(s) Cup", Place = 1, Cash = 200, Tokens = 4, NumPayout = 6,
        }, () => { }));
        Look("cup_result_main_message_place_1", "won");
        game.Press(Localize("cup_result_claim"));
        UIManager.inst!.Show(new CupResultPopup(new UnclaimedCupReward { CupName = "1 Hour(s) Cup", Place = 11, NumPayout = 5 }, () => { }));
        Look("done", "no-prize");

        void Look(string key, string name)
        {
            game.WaitFor(Localize(key));
            game.Pass(1);
            game.Picture($"cup-{name}-{language}");
        }
    }
}
