using Quendrix.Engine.Input;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Players;
using Quendrix.Game.Tutorial.Guiding;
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
        Take("bench", "help_bench");
        Take("swap", "help_swap");
        Take("save", "help_save");
        See("saved", "help_saved");
        Look("line-up");
        Open("tactics", Page.Squad, "tactics");
        Open("training", Page.Training);
        Press(Localize("select_players"), "select-players");
        game.Press(Localize("select_drills"));
        Take("select-drills", "help_select_drills");
        game.Pass(1);
        game.Press("back");
        game.Pass(1);
        Press("physio_center", "physio");
        Press("training_bonuses", "bonuses");
        Open("market", Page.Transfer, "scout");
        Open("fixtures", Page.Fixtures);
        Open("league", Page.League);
        Open("ground", Page.Ground);
        Open("alliance", Page.Alliance);
        PlayerViewPopup.Open(UserManager.Instance.SquadData.Players[0]);
        Look("player");
        game.Press("close");

        // Nobody is invited to a cup match right before one of the league. She has something else to say.
        IPageMenu.Current!.OpenPage(Page.Cup);
        See("menu", "help_menu");
        game.Key(Key.Escape);
        game.Clock.Advance(MatchDataManager.Instance.NextMatch.Time - DataManager.Instance.ServerTime + TimeSpan.FromHours(2));
        Look("cup");

        void Open(string name, string page, string? subPage = null)
        {
            IPageMenu.Current!.OpenPage(page, subPage);
            Look(name);
        }

        void Press(string button, string name)
        {
            game.Press(button);
            Look(name);
            game.Press("back");
            game.Pass(1);
        }

        void Take(string page, string said)
        {
            See(page, said);
            game.Key(Key.Enter);
        }

        void See(string page, string said)
        {
            game.WaitFor(Localize(said).Split('<')[0].Split('}')[^1].Trim());
            game.Pass(0.8f);
            game.Picture($"help-{page}-{language}");
        }

        void Look(string page, string? answer = null)
        {
            answer ??= Localize("help_thanks");
            game.WaitFor(answer);
            game.WaitUntil(() => page == "fan"
                || game.Stage.First<HighlightScreen>(includeHidden: false) is { Holes.Count: > 0 }, what: $"what she speaks of on the page {page}");
            game.Pass(1);
            game.Picture($"help-{page}-{language}");
            game.Press(answer);
            game.Pass(0.3f);
            Assert.False(game.Shows(answer));
        }
    }

    [Fact]
    public void At_the_first_match_she_says_a_word_and_goes_by_herself()
    {
        using var game = TestGame.Newcomer();
        game.WaitFor(Localize("help_fan_answer"));
        game.Key(Key.Escape);
        game.Clock.Advance(MatchDataManager.Instance.NextMatch.Time - DataManager.Instance.ServerTime + TimeSpan.FromSeconds(30));
        game.WaitFor("Shout as loud as you can!");
        game.Pass(1);
        game.Picture("help-live");
        game.Pass(6);
        Assert.False(game.Shows("Shout as loud as you can!"));
    }
}
