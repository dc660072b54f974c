using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Players;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Tests.Tutorial;

public class PageHelpLookTests
{
    [Theory]
    [InlineData("EN", 1920, 1080)]
    [InlineData("TH", 1024, 768)]
    public void The_assistant_says_a_word_on_each_page(string language, int width, int height)
    {
        using var game = TestGame.Newcomer();
        game.Resize(width, height);
        LocalizationManager.Instance.SetLanguage(language);
        Look("fan", Localize("help_fan_answer"));
        game.Picture($"help-welcome-{language}");
        Look("home", Localize("help_home_answer"));
        Look("bench", isLast: false);
        Look("line-up");
        Open("tactics", Page.Squad, "tactics");
        Open("training", Page.Training);
        Press("select_players");
        Press("select_drills");
        Open("market", Page.Transfer, "scout");
        Open("fixtures", Page.Fixtures);
        Open("league", Page.League);
        Open("cup", Page.Cup);
        Open("ground", Page.Ground);
        Open("alliance", Page.Alliance);
        PlayerViewPopup.Open(UserManager.Instance.SquadData.Players[0]);
        Look("player");

        void Open(string name, string page, string? subPage = null)
        {
            IPageMenu.Current!.OpenPage(page, subPage);
            Look(name);
        }

        void Press(string button)
        {
            game.Press(Localize(button));
            Look(button);
            game.Press("back");
            game.Pass(1);
        }

        void Look(string page, string? answer = null, bool isLast = true)
        {
            answer ??= Localize("help_thanks");
            game.WaitFor(answer);
            game.Pass(1);
            game.Picture($"help-{page}-{language}");
            game.Press(answer);
            game.Pass(0.3f);
            Assert.Equal(!isLast, game.Shows(answer));
        }
    }
}
