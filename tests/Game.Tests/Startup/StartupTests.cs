using System.Diagnostics;
using Quendrix.Engine.Input;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Scenes;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Tests.Startup;

public class StartupTests
{
    [Fact]
    public void A_new_player_founds_a_club_and_finds_it_again()
    {
        using var first = new TestGame();
        first.Pass(1.2f);
        first.Picture("startup-1-logo");
        first.Pass(2.5f);
        first.Picture("startup-2-loading");
        first.PlayUntil(LoadSceneManager.TUTORIAL);
        first.SkipTutorial();
        first.Find<InputField>().Text = "";
        Assert.False(first.Find<TextButton>("Confirm").Interactable);
        first.Type(" Zoë  B 12 ", into: "InputField");
        first.Picture("startup-3-name");
        first.PlayUntil(LoadSceneManager.HOME);
        first.WaitUntil(() => TutorialManager.Instance.IsTutorialCompleted);
        first.Picture("startup-4-main");
        var club = UserManager.Instance.ClubData!;
        Assert.Equal("Zo B 12", UserManager.Instance.UserData!.Name);
        Assert.True(first.Shows(club.Name));

        using var second = first.StartAgain();
        second.SkipLogo();
        second.WaitUntil(() => second.Scene is LoadSceneManager.HOME or LoadSceneManager.TUTORIAL);
        Assert.Equal(club.ID, UserManager.Instance.ClubData?.ID);
        Assert.True(TutorialManager.Instance.IsTutorialCompleted);
    }

    /// <summary>As on a Linux without ICU. Only a process of its own can be so.</summary>
    [Fact]
    public async Task A_machine_that_knows_no_countries_plays_too()
    {
        var start = new ProcessStartInfo("dotnet", [typeof(StartupTests).Assembly.Location, "-method", $"*.{nameof(A_club_can_be_founded_without_a_mouse)}"])
        {
            Environment = { ["DOTNET_SYSTEM_GLOBALIZATION_INVARIANT"] = "1" }, RedirectStandardOutput = true,
        };
        using var game = Process.Start(start)!;
        var told = await game.StandardOutput.ReadToEndAsync();
        Assert.True(game.WaitForExit(TimeSpan.FromMinutes(1)) && game.ExitCode == 0, told);
        Assert.Contains("Total: 1,", told);
    }

    [Fact]
    public void A_club_can_be_founded_without_a_mouse()
    {
        using var game = new TestGame();
        game.PlayUntil(LoadSceneManager.TUTORIAL);
        game.Pass(0.2f);
        game.Key(Key.Tab);
        game.Key(Key.Enter);
        game.Key(Key.Tab);
        game.Key(Key.Tab);
        game.Key(Key.Enter);
        game.Key(Key.Backspace);
        game.Key(Key.Enter);
        game.Type("Ada");
        game.Key(Key.Enter);
        game.WaitUntil(() => game.Scene == LoadSceneManager.HOME);
        Assert.Equal("Ada", UserManager.Instance.UserData!.Name);
    }

    [Fact]
    public void Escape_skips_the_logo_and_asks_nothing_behind_the_loading_screen()
    {
        using var game = new TestGame();
        game.PublishSheet("SupportedVersion", "");
        game.Frames(1);
        game.Key(Key.Escape);
        game.Key(Key.Escape);
        game.WaitFor("(Error Code: 4000)");
        Assert.False(game.Shows<QuitConfirmationPopup>());
    }

    [Theory]
    [InlineData(LoadSceneManager.SPLASH, 1001)]
    [InlineData(LoadSceneManager.LOADING, 1002)]
    [InlineData(LoadSceneManager.TUTORIAL, 1002)]
    [InlineData(LoadSceneManager.REGISTER, 1002)]
    [InlineData(LoadSceneManager.LOADINGASSETS, 1002)]
    [InlineData(LoadSceneManager.HOME, 1002)]
    public void A_server_that_dies_is_told_and_a_restart_recovers(string scene, int errorCode)
    {
        using var game = new TestGame();
        if (scene != LoadSceneManager.SPLASH) game.PlayUntil(scene);
        game.StopServer();
        if (scene == LoadSceneManager.SPLASH) game.SkipLogo();
        // Nobody needs a server to practise.
        if (scene == LoadSceneManager.TUTORIAL) game.SkipTutorial();
        game.WaitFor($"(Error Code: {errorCode})");
        game.Pass(0.4f);
        game.Picture($"startup-no-server-{scene}");

        game.StartServer();
        game.Press(errorCode == 1001 ? "Retry" : "Restart");
        game.PlayUntil(LoadSceneManager.HOME);
        Assert.True(game.Shows(UserManager.Instance.ClubData!.Name));
    }
}
