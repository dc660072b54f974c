using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;

namespace Quendrix.Game.Tests.Tutorial;

public class TutorialLookTests
{
    [Theory]
    [InlineData("EN", 1920, 1080)]
    [InlineData("TH", 1024, 768)]
    public void Each_step_shows_what_to_do(string language, int width, int height)
    {
        using var game = new TestGame();
        game.Resize(width, height);
        LocalizationManager.Instance.SetLanguage(language);
        game.PlayUntil(LoadSceneManager.TUTORIAL);
        Look("opening", 0.8f);
        Look("opening-hit", 0.2f);
        game.Press(Localize("go_to_tutorial"));
        game.WaitFor(Localize("tutorial_pick")[..12]);
        Look("pick");
        game.Drag("R BHOSALE", onto: "Gully");
        Look("save");
        game.Press(Localize("save"));
        game.Pass(0.5f);
        Look("picked", 0.2f);
        game.WaitFor(Localize("tutorial_play"));
        Look("ready-dim", 0.3f);
        Look("ready", 2);
        game.Press(Localize("tutorial_play"));
        Look("draw", 2.5f);
        game.WaitFor(Localize("tutorial_match")[..12]);
        Look("match", 2);
        Look("match-alone", 4);
        game.WaitFor(Localize("tutorial_prize"));
        Look("prize");
        game.Press(Localize("ok"));
        game.WaitFor(Localize("choose_intensity"));
        Look("train");
        game.Press(Localize("choose_intensity"));
        Look("intensity");
        game.Press("Medium");
        Look("training");
        game.WaitFor(Localize("training_report_header"));
        Look("report");
        game.Press(Localize("done"));
        Look("sponsors");
        game.Press(Localize("training_reward_choose"));
        Look("offers", 1.5f);
        game.Press("Token");
        Look("claim");
        game.Press(Localize("claim"));
        game.WaitFor(Localize("tutorial_my_club"));
        Look("hired");
        game.Press(Localize("tutorial_my_club"));
        Look("name");

        void Look(string step, float after = 1)
        {
            game.Pass(after);
            game.Picture($"tutorial-{step}-{language}");
        }
    }
}
