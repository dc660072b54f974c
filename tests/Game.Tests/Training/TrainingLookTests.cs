using Quendrix.Game.Core.Localization;
using Quendrix.Game.Players;
using Quendrix.Game.Training.Main;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Tests.Training;

/// <summary>Every part of the training page, in both languages and in a narrow window.</summary>
public sealed class TrainingLookTests
{
    [Theory]
    [InlineData("EN", 1920)]
    [InlineData("TH", 1920)]
    [InlineData("EN", 1440)]
    public void All_of_it_can_be_read(string language, int width)
    {
        var cut = new List<string>();
        using var game = TestGame.LoggedIn();
        LocalizationManager.Instance.SetLanguage(language);
        game.Resize(width, 1080);
        IPageMenu.Current!.OpenPage(Page.Training);
        game.Pass(1);
        Look("main");

        Press("select_players");
        Press("bowlers");
        Look("players");
        Press("done");
        Press("select_drills");
        game.Drag("Defence Batting", onto: "slot 1");
        game.Drag("Batting Survival", onto: "slot 3");
        game.Press("Run and Throw");
        Look("drills");
        Press("done");
        Look("chosen");
        Press("overview_cap", within: nameof(TrainingMainContent));
        Look("overview");
        game.Press("back");

        Press("choose_intensity");
        Look("quick");
        game.Press("Medium");
        game.Pass(3);
        Look("session");
        game.Press("skip");
        game.Pass(1);
        Look("report");
        Press("done");
        while (game.Shows<PlayerUpgradePopup>()) Press("ok");

        game.Press("physio_center");
        Look("physio");
        game.Press("back");
        game.Press("training_bonuses");
        game.Press("Bowling");
        game.Pass(1);
        Look("bonuses");
        Assert.Empty(cut);

        void Press(string key, string? within = null) => game.Press(LocalizationManager.Instance.GetText(key), within);

        void Look(string name)
        {
            game.Picture($"training-{name}-{language}-{width}");
            foreach (var text in game.CutTexts) cut.Add($"{name}: {text}");
        }
    }
}
