using Quendrix.Engine.Widgets;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Ground.Scene;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Tests.Ground;

public sealed class GroundLookTests
{
    [Theory]
    [InlineData("EN", 1920, 1080)]
    [InlineData("TH", 1024, 768)]
    public void All_texts_have_room(string language, int width, int height)
    {
        using var game = TestGame.LoggedIn();
        LocalizationManager.Instance.SetLanguage(language);
        game.Resize(width, height);
        IPageMenu.Current!.OpenPage(Page.Ground);
        game.WaitFor(Localize("ClubUtilities"));
        Look("home");
        game.Find<Button>("HealthCare").Click();
        Look("building");
        game.Press(Localize("build_level", 2));
        game.Press(Localize("yes"));
        game.Pass(4);
        Look("construction");
        game.Press("close");
        Look("home-construction");
        game.Find<Button>("Stadium").Click();
        Look("inside");
        game.Find<Button>("Field").Click();
        Look("field");

        void Look(string name)
        {
            game.Pass(2);
            for (var tries = 0; tries < 40 && !game.Find<MainGround3D>().IsFine; tries++)
            {
                game.Picture($"ground-{name}-{language}");
                game.Pass(0.2f);
            }
            game.Picture($"ground-{name}-{language}");
            Assert.Empty(game.CutTexts);
        }
    }
}
