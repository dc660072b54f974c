using Quendrix.Game.Account;
using Quendrix.Game.Core;
using Quendrix.Game.Services;
using Quendrix.Game.Startup;
using Quendrix.Game.Ui;

namespace Quendrix.Game.Tests.Account;

public class FacebookTests
{
    [Theory]
    [InlineData("EN")]
    [InlineData("TH")]
    public async Task Pictures(string language)
    {
        using var game = await TestGame.LoggedIn();
        LocalizationManager.Instance.SetLanguage(language);
        UIManager.inst!.SpawnPopup<RecoveryWordPopup>();
        game.Pass(1);
        game.Picture($"account-recovery-word-{language}");
        UIManager.inst!.DespawnAllPopup();
        game.Pass(1);
        UIManager.inst!.SpawnPopup<RecoverAccountSubmitInfoPopup>();
        game.Pass(1);
        game.Picture($"account-recover-{language}");
        UIManager.inst!.DespawnAllPopup();
        game.Pass(1);
        FacebookHelper.Instance.Run(FacebookHelper.Instance.ShowFacebookLoginPopup());
        game.WaitUntil(() => game.Shows<ConnectToFacebookPopup>());
        game.Pass(1);
        game.Picture($"account-facebook-invitation-{language}");
        game.Press(game.Find<Quendrix.Game.Ui.Style.TextButton>());
        game.Pass(1);
        game.Picture($"account-facebook-connected-{language}");
    }
}
