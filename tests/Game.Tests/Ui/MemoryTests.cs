using Quendrix.Game.Account;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Home.Settings;
using Quendrix.Game.Home.TopBar;
using Quendrix.Game.Rewards;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Harness;
using SkiaSharp;

namespace Quendrix.Game.Tests.Ui;

[TestClass(DisableParallelization = true)]
public sealed class MemoryTests
{
    private const int Rounds = 5;

    private static readonly Func<BasePopup>[] Popups =
    [
        static () => new MessagePopup("A message", "that is read."), static () => new ConfirmPopup("A question", "without an answer", static _ => { }),
        static () => new CreditsPopup(), static () => new RecoveryWordPopup(), static () => new RecoverAccountSubmitInfoPopup(),
        static () => new DailyRewardPopup(DataManager.Instance.DailyRewardData),
    ];

    private static readonly SKCanvas Canvas = new(new SKBitmap(480, 270));

    [Fact]
    public void Pages_and_popups_that_are_gone_leave_nothing_behind()
    {
        using var game = TestGame.LoggedIn();
        game.Resize(480, 270);
        OpenAll(game, rounds: 2);
        var before = Census.Take();
        OpenAll(game, Rounds);
        var left = Census.Take().MoreThanIn(before, Rounds).ToArray();
        Assert.True(left.Length == 0, string.Join('\n', left));
    }

    /// <summary>Another language makes all of them anew.</summary>
    private static void OpenAll(TestGame game, int rounds)
    {
        foreach (var language in Enumerable.Repeat(LocalizationManager.LanguageList.Keys, rounds).SelectMany(static keys => keys))
        {
            foreach (var page in new[] { Page.Option, Page.Squad, Page.Home }) OpenPage(game, page);
            foreach (var make in Popups) OpenPopup(game, make());
            LocalizationManager.Instance.SetLanguage(language);
        }
    }

    private static void OpenPage(TestGame game, string page)
    {
        TopMenu.Instance!.Menu.OpenPage(page);
        game.WaitUntil(() => TopMenu.Instance!.Menu.CurrentPage == page);
        game.Stage.Picture.Draw(Canvas);
    }

    private static void OpenPopup(TestGame game, BasePopup popup)
    {
        UIManager.inst!.Show(popup);
        game.Pass(0.3f);
        game.Stage.Picture.Draw(Canvas);
        UIManager.inst!.DespawnAllPopup();
        game.Pass(0.3f);
    }
}
