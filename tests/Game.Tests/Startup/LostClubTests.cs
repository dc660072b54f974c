using Quendrix.Engine.Input;
using Quendrix.Engine.Platform;
using Quendrix.Game.Account;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Startup;
using Quendrix.Game.Tests.Fixtures;
using Quendrix.Harness;
using Quendrix.Server;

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

    [Theory]
    [InlineData(0, "on 13/03/2026 at 21:05")]
    [InlineData(7, "on 14/03/2026 at 04:05")]
    public void Who_gets_an_older_copy_of_his_club_reads_once_from_when_it_is(int hoursFromUtc, string when)
    {
        using var before = TestGame.LoggedIn();
        before.Clock.SetLocalTimeZone(TimeZoneInfo.CreateCustomTimeZone("here", TimeSpan.FromHours(hoursFromUtc), null, null));
        RestoredWorld.TellAfterLogin(before.Stage.Services.Preferences, new DateTime(2026, 3, 13, 21, 5, 0, DateTimeKind.Utc));
        using var after = before.StartAgain();
        after.PlayUntil(LoadSceneManager.HOME);
        after.WaitFor($"Your club is as it was {when}.");
        after.Pass(1);
        after.Picture("startup-restored");
        using var later = after.StartAgain();
        later.PlayUntil(LoadSceneManager.HOME);
        later.Pass(3);
        Assert.False(later.Shows("Your club is as it was"));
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
            FindServer = () => failure is null ? Task.FromResult<ServerAddress>(null!)
                : Task.FromException<ServerAddress>((Exception)Activator.CreateInstance(failure)!),
        });
        game.WaitFor(message);
        game.Pass(1);
        game.Picture($"startup-closed-{failure?.Name}");
    }

    /// <summary>The new world knows neither the old club nor its recovery word.</summary>
    [Fact]
    public void Who_founds_a_new_club_in_place_of_a_damaged_one_isnt_asked_where_it_is()
    {
        using var game = new HeadlessWindow(change: static machine => machine with { Web = new CountingWeb() });
        game.Stage.Services.Preferences.Set("LastClub", "Riverside Rovers");
        GameServer? server = null;
        var starts = 0;
        GameScenes.Begin(game.Stage, new StartupSettings
        {
            FindServer = () => ++starts == 1 ? Task.FromException<ServerAddress>(new InvalidDataException()) : Task.FromResult(Start()),
            FindVersion = static () => GameServer.Version,
        });
        ErrorLog.Expect("there is no server");
        game.WaitFor("Your club can't be read any more.");
        game.Pass(1);
        // Whoever presses it may have meant an earlier message.
        game.Key(Key.Enter);
        game.Pass(1);
        Assert.Equal(1, starts);
        game.Press("Found a new club");
        game.WaitUntil(() => game.Stage.Scenes.ActiveName == LoadSceneManager.TUTORIAL || game.Shows("Where is"));
        Assert.Equal(LoadSceneManager.TUTORIAL, game.Stage.Scenes.ActiveName);
        server!.Dispose();

        ServerAddress Start()
        {
            server = GameServer.Start(new GameServerOptions { Folder = Path.Combine(game.Folder, "Server"), Clock = game.Clock });
            return ServerAddress.TryParse(server.HttpAddress.ToString())!;
        }
    }

    /// <summary>A restart wouldn't bring it back.</summary>
    [Theory]
    [InlineData("bundles/build", 4021)]
    [InlineData("data/help.json", 4033)]
    public void A_file_of_the_game_that_is_missing_asks_for_a_new_installation(string file, int code)
    {
        using var game = WithOwnAssets();
        File.Delete(game.Stage.Services.Assets.PathOf(file));
        game.Stage.Scenes.Register(LoadSceneManager.LOADINGASSETS, static () => new LoadingAssetsStarter());
        game.Stage.Scenes.Load(LoadSceneManager.LOADINGASSETS);
        game.WaitFor("Install it again");
        Assert.True(game.Shows($"{code}"));
        game.Pass(1);
        game.Picture($"startup-missing-{code}");
    }

    /// <summary>The game says so in English, and speaks the player's language again once it is installed anew.</summary>
    [Theory]
    [InlineData("data/languages.json", null)]
    [InlineData("data/languages.json", "{\"EN\":{\"Na")]
    [InlineData("languages/TH.json", "")]
    public void Missing_languages_ask_for_a_new_installation(string name, string? content)
    {
        ErrorLog.Expect("can't be read");
        using var game = WithOwnAssets();
        game.Stage.Services.Preferences.Set("lang", "TH");
        var file = game.Stage.Services.Assets.PathOf(name);
        File.Delete(file);
        if (content is not null) File.WriteAllText(file, content);
        GameScenes.Begin(game.Stage, new StartupSettings { FindServer = static () => new TaskCompletionSource<ServerAddress>().Task });
        game.WaitFor("Install it again");
        Assert.Equal("TH", game.Stage.Services.Preferences.GetText("lang"));
    }

    /// <summary>A game whose files can be taken away.</summary>
    private static HeadlessWindow WithOwnAssets()
    {
        var game = new HeadlessWindow(change: static machine => machine with { Assets = new AssetFolder(Path.Combine(machine.DataFolder, "assets")) });
        foreach (var known in Directory.GetFiles(AssetFolder.BesideProgram.Root, "*", SearchOption.AllDirectories))
        {
            var copy = game.Stage.Services.Assets.PathOf(Path.GetRelativePath(AssetFolder.BesideProgram.Root, known));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.CreateSymbolicLink(copy, known);
        }
        return game;
    }
}
