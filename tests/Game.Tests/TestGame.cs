using Quendrix.Engine;
using Quendrix.Engine.Input;
using Quendrix.Engine.Platform;
using Quendrix.Engine.Text;
using Quendrix.Game.Account;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Shops;
using Quendrix.Game.Startup;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Harness;
using Quendrix.Model.Rewards;
using Quendrix.Server;
using Quendrix.Server.Data;

namespace Quendrix.Game.Tests;

/// <summary>The real game with the real server in the same process. Both live by the window's clock.</summary>
public sealed class TestGame : HeadlessWindow
{
    private const string PassPhrase = "shared phrase";

    private readonly CountingWeb web;
    private readonly string serverFolder;
    private ServerAddress address = null!;
    private GameServer? server;

    /// <summary>A game that was just started on a machine that never saw it.</summary>
    public TestGame() : this(null)
    {
    }

    private TestGame(TestGame? before) : this(before, machine => MachineAfter(before, machine))
    {
        if (before is not null) (server, before.server) = (before.server, null);
    }

    private TestGame(TestGame? before, Func<StageServices, StageServices> machine) : base(before?.Clock, machine)
    {
        web = (CountingWeb)Stage.Services.Web;
        serverFolder = before?.serverFolder ?? Path.Combine(Folder, "Server");
        if (before is null) StartServer();
        else address = before.address;
        GameScenes.Begin(Stage, new StartupSettings { FindServer = () => Task.FromResult(address), PassPhrase = PassPhrase });
    }

    public string Scene => Stage.Scenes.ActiveName;

    protected override bool AwaitsAnswer => web.Waiting > 0 || Stage.Kept.First<NetworkController>() is { IsAsking: true };

    /// <summary>For answers that nothing on the screen tells of.</summary>
    public void WaitForAnswers() => WaitUntil(() => !AwaitsAnswer);

    /// <summary>
    /// A new manager in the main scene. He has had today's reward and achieved all there is, so that neither calendar nor congratulations
    /// get in the way.
    /// </summary>
    public static TestGame LoggedIn() => Settle(new TestGame());

    /// <summary>A new manager who has played the tutorial, which others skip: pages are explained to him.</summary>
    public static TestGame Newcomer()
    {
        var game = new TestGame();
        game.Stage.Services.Preferences.Set("TutorialCheckPoint", "Registration");
        return Settle(game);
    }

    private static TestGame Settle(TestGame game)
    {
        game.PlayUntil(LoadSceneManager.HOME);
        game.OnServer(static work =>
        {
            var account = work.Get<Server.Account.ManagerAccount>(UserManager.Instance.UserData!.ID);
            (account.DailyRewards, account.LastDailyReward) = (1, work.Now);
            // The game is telling it just now, and may be started again before it has.
            account.User.TutorialCheckPoint = TutorialManager.tutorialDoneCheckpointKey;
            foreach (var achievement in Server.Balance.Achievements.All)
                account.User.Achievements[achievement.ID] = AchievementStatus.Notified;
        });
        TakeDailyReward();
        return game;
    }

    /// <summary>
    /// Does what a new player does, from the logo on, until a scene is reached. He wants no invitation to Facebook and no
    /// adverts.
    /// </summary>
    public void PlayUntil(string scene)
    {
        TakeTurn();
        if (Scene is "" or LoadSceneManager.SPLASH) SkipLogo();
        WaitUntil(() => Scene == scene || Scene is LoadSceneManager.TUTORIAL or LoadSceneManager.HOME || Shows(Localize("lost_club_new")), what: scene);
        if (Shows(Localize("lost_club_new")))
        {
            Press(Localize("lost_club_new"));
            WaitUntil(() => Scene == LoadSceneManager.TUTORIAL);
        }
        if (Scene != scene && Scene != LoadSceneManager.HOME)
        {
            WaitUntil(() => Shows<InputField>() || Shows(Localize("skip_to_play")) || Shows(Localize("tutorial_play"))
                || Shows(Localize("tutorial_my_club")) || Shows("overslept"));
            if (Shows(Localize("tutorial_my_club"))) Press(Localize("tutorial_my_club"));
            else if (!Shows<InputField>()) SkipTutorial();
            WaitUntil(Shows<InputField>);
            Press("Confirm");
            WaitUntil(() => Scene == scene, what: scene);
        }
        if (Scene == LoadSceneManager.HOME)
        {
            Stage.Services.Preferences.Set(FacebookHelper.FACEBOOK_POPUP_REMINDER, UserManager.Instance.UserData!.ID.ToString());
            Stage.Services.Preferences.Set(PackAdvert.LastDay, $"{long.MaxValue}");
        }
    }

    /// <summary>He looks at another page and comes back: a good moment for what waits for him.</summary>
    public void ComeHome()
    {
        foreach (var page in new[] { Page.Option, Page.Home })
        {
            IPageMenu.Current!.OpenPage(page);
            WaitUntil(() => IPageMenu.Current.CurrentPage == page);
        }
    }

    /// <summary>The program ends and is started again. The new game has to be disposed before this one.</summary>
    public TestGame StartAgain()
    {
        Stage.Close();
        Stage.Services.Preferences.Dispose();
        return new TestGame(this);
    }

    /// <summary>
    /// Somebody else on a machine of his own, who plays on the same server. Managers are those of the game that was last played; see
    /// <see cref="TakeTurn"/>. The guest has to be disposed before the host.
    /// </summary>
    public TestGame Invite()
    {
        var guest = new TestGame(this, static machine => machine with { Web = new CountingWeb() });
        guest.PlayUntil(LoadSceneManager.HOME);
        TakeDailyReward();
        return guest;
    }

    public void TakeTurn() => Stage.Current = Stage;

    public void SkipTutorial()
    {
        if (Scene == LoadSceneManager.TUTORIAL) Pass(1.5f);
        if (Shows(Localize("skip_to_play")))
        {
            Press(Localize("skip_to_play"));
            return;
        }
        Press(Localize("skip_tutorial"));
        Press(Localize("skip_tutorial"), within: nameof(ConfirmPopup));
    }

    public void SkipLogo()
    {
        // Before the first frame nobody hears the key.
        Frames(1);
        Stage.Keyboard.Press(new KeyPress(Quendrix.Engine.Input.Key.Enter));
    }

    /// <summary>Pulls the server's plug.</summary>
    public void StopServer()
    {
        var lost = server!.Store.FindLostChanges();
        server.Dispose();
        server = null;
        Assert.Empty(lost);
    }

    /// <summary>At a new address, as tests beside this one may have taken the last. The game finds it when it starts anew.</summary>
    public void StartServer()
    {
        server = GameServer.Start(new GameServerOptions
        {
            Folder = serverFolder, Clock = Clock, Seed = 1, DebugCalls = true, PassPhrase = PassPhrase, Version = Desktop.AppVersion,
        });
        address = ServerAddress.TryParse(server.HttpAddress.ToString())!;
    }

    /// <summary>Changes what the server knows, behind the game's back.</summary>
    public void OnServer(Action<Work> job) => server!.Store.Run(job);

    /// <summary>Has the server send other lines than its own for a sheet; null takes them back.</summary>
    public void PublishSheet(string name, string? lines)
    {
        var file = Path.Combine(serverFolder, "Sheets", $"{name}.csv");
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        if (lines is null) File.Delete(file);
        else File.WriteAllText(file, lines);
    }

    public override void Dispose()
    {
        if (server is not null) StopServer();
        base.Dispose();
    }

    protected override void Frame()
    {
        TakeTurn();
        base.Frame();
    }

    private static void TakeDailyReward() => DataManager.Instance.DailyRewardData.ClamedReward = true;

    private static StageServices MachineAfter(TestGame? before, StageServices machine) => before is null
        ? machine with { Web = new CountingWeb() }
        : machine with
        {
            Web = new CountingWeb(),
            DataFolder = before.Stage.Services.DataFolder,
            Desktop = before.Stage.Services.Desktop,
            Preferences = new Preferences(before.Stage.Services.Preferences.FilePath),
        };
}
