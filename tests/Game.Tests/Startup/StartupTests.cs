using Quendrix.Game.Startup;

namespace Quendrix.Game.Tests.Startup;

public class StartupTests
{
    [Fact]
    public void A_new_player_gets_a_club()
    {
        using var game = new TestGame();
        game.Pass(1.2f);
        game.Picture("startup-1-logo");
        game.Pass(2.5f);
        game.Picture("startup-2-logo");
        game.SkipLogo();
        game.Picture("startup-3-loading");
        game.WaitUntil(() => game.Scene == LoadSceneManager.TUTORIAL);
        game.Pass(0.5f);
        game.Picture("startup-4-name");
        game.Press("Confirm");
        game.Picture("startup-5-register");
        game.WaitUntil(() => game.Scene == LoadSceneManager.HOME);
        game.Pass(0.5f);
        game.Picture("startup-6-home");
    }
}
