using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Players;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Tests.Players;

/// <summary>Pictures of all that is shown of players, in both languages and in a narrow window.</summary>
public sealed class PlayersLookTests
{
    [Theory]
    [InlineData("EN", 1920)]
    [InlineData("TH", 1440)]
    public void All_texts_have_room(string language, int width)
    {
        using var game = TestGame.LoggedIn();
        LocalizationManager.Instance.SetLanguage(language);
        game.Resize(width, 1080);
        PlayerViewPopup.Open(UserManager.Instance.SquadData.Players[3]);
        game.WaitUntil(game.Shows<PlayerViewPopup>);
        foreach (var tab in new[] { "overview", "skills", "stats", "lessons", "contract" })
        {
            game.Press(LocalizationManager.Instance.GetText(tab), within: "Tabs");
            Look($"player-{tab}");
        }
        game.Find<PlayerViewPopup>().Dismiss();

        IPageMenu.Current!.OpenPage(Page.Transfer);
        game.WaitUntil(() => IPageMenu.Current!.CurrentPage == Page.Transfer);
        Look("transfer-premium");
        game.Press(LocalizationManager.Instance.GetText("scout"), within: "Tabs");
        Look("transfer-scout");
        IPageMenu.Current!.OpenPage(Page.Agency);
        game.WaitUntil(() => IPageMenu.Current!.CurrentPage == Page.Agency);
        Look("agency");

        void Look(string name)
        {
            game.Pass(0.5f);
            game.Picture($"{name}-{language}");
            Assert.Empty(game.CutTexts);
            Assert.False(game.Shows("<"), game.Reading);
        }
    }
}
