using Quendrix.Engine.Input;
using Quendrix.Game.Account;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Startup;
using Quendrix.Game.Tests.Fixtures;
using Quendrix.Harness;

namespace Quendrix.Game.Tests.Startup;

/// <summary>What stands between a player and his club is told to him, with the way back.</summary>
public sealed class LostClubTests
{
    [Fact]
    public void Who_comes_without_his_club_is_told_and_brings_it_back()
    {
        using var before = TestGame.LoggedIn();
        var (club, manager, word) = (UserManager.Instance.ClubData!.Name, UserManager.Instance.UserData!.Name, AuthenticationManager.Instance.RecoveryWord);
        before.Desktop.DeviceId = "5b1c8d6e-0000-4000-8000-000000000001";

        using var after = before.StartAgain();
        after.SkipLogo();
        after.WaitFor($"Where is {club}?");
        after.Pass(1);
        after.Picture("startup-lost-club");
        after.Press("Use my recovery word");
        after.Pass(1);
        // The first leaves the field.
        after.Key(Key.Escape);
        after.Key(Key.Escape);
        after.WaitFor($"Where is {club}?");
        after.Pass(1);
        after.Press("Use my recovery word");
        after.Pass(1);
        after.Type(club, into: "club_name");
        after.Type(manager, into: "manager_name");
        after.Type(word, into: "recovery_word");
        after.Press("Bring it here");
        after.WaitUntil(() => after.Scene == LoadSceneManager.HOME);
        Assert.Equal(club, UserManager.Instance.ClubData!.Name);
    }

    [Fact]
    public void Who_gets_an_older_copy_of_his_club_reads_from_when_it_is()
    {
        using var before = TestGame.LoggedIn();
        RestoredWorld.TellAfterLogin(before.Stage.Services.Preferences, new DateTime(2026, 3, 13, 21, 5, 0, DateTimeKind.Utc));
        using var after = before.StartAgain();
        after.PlayUntil(LoadSceneManager.HOME);
        after.WaitFor("Your club is as it was on 13/03/2026 at 21:05.");
        after.Pass(1);
        after.Picture("startup-restored");
    }

    [Theory]
    [InlineData("Authenticate", "error_disk", "The disk is full")]
    [InlineData("Authenticate", "error_no_write_access", "The game isn't allowed to write")]
    [InlineData("AutoRegister", "error_disk", "The disk is full")]
    public void A_known_cause_is_told(string action, string error, string message)
    {
        using var server = new AnsweringServer();
        server.Errors["Authenticate"] = "error_no_account";
        server.Errors[action] = error;
        using var game = new TestGame();
        game.PublishSheet("ServerInfo", $"Versions,Production\r\n1.0.0,{server.Address.Socket}");
        game.SkipLogo();
        if (action == "AutoRegister")
        {
            game.WaitUntil(() => game.Scene == LoadSceneManager.TUTORIAL);
            game.SkipTutorial();
            game.Press("Confirm");
        }
        game.WaitFor(message);
    }

    /// <summary>The last one isn't foreseen: a step of the start fails, and the next never comes.</summary>
    [Theory]
    [InlineData(typeof(InvalidDataException), "Your club can't be read any more.")]
    [InlineData(typeof(NotSupportedException), "A newer version of the game has written them.")]
    [InlineData(typeof(IOException), "The game can't write to the folder of your saves")]
    [InlineData(typeof(DllNotFoundException), "A part of the game is missing")]
    [InlineData(null, "Something went wrong on the way to your club.")]
    public void A_start_that_fails_doesnt_stand_still(Type? failure, string message)
    {
        ErrorLog.Expect(failure is null ? "A routine of DownloadingAssetController failed" : "there is no server");
        using var game = new HeadlessWindow();
        GameScenes.Begin(game.Stage, new StartupSettings
        {
            FindServer = () => failure is null ? Task.FromResult<ServerAddress>(null!) : Task.FromException<ServerAddress>((Exception)Activator.CreateInstance(failure)!),
        });
        game.WaitFor(message);
        game.Pass(1);
        game.Picture($"startup-closed-{failure?.Name}");
    }
}
