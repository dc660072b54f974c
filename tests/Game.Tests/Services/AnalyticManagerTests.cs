using Newtonsoft.Json.Linq;
using Quendrix.Game.Core;

namespace Quendrix.Game.Tests.Services;

public class AnalyticManagerTests
{
    [Fact]
    public void The_first_launch_is_followed_to_the_club_and_later_ones_are_not()
    {
        using var first = new TestGame();
        first.PlayUntil(LoadSceneManager.TUTORIAL);
        // A manager who looks away while he practises isn't lost at the start.
        first.Stage.Pause(true);
        first.Stage.Pause(false);
        first.PlayUntil(LoadSceneManager.REGISTER);
        first.Stage.Pause(true);
        first.Stage.Pause(false);
        first.PlayUntil(LoadSceneManager.HOME);
        first.Pass(1);
        first.WaitUntil(() => Read(first).Exists(static line => (string)line["Event"]! == "TutorialComplete"));
        var events = Read(first);
        // These wait for the server, so others can come between.
        var reached = events.Where(static line => ((string)line["Event"]!).StartsWith("Tutorial2_0")).ToList();
        Assert.Equal(
            ["01_SkipTutorial True", "07_Registration True", "08_RegistrationDone True", "09_TutorialDone True"],
            // Skipped during its opening, the tutorial hasn't begun.
            reached.Select(static line => $"{line["Event"]} {line["isFirstSession"]}"["Tutorial2_".Length..]).Where(static name => !name.StartsWith("02_")));
        Assert.Equal(
        [
            "First_01_LaunchGame", "First_02_CheckSupportedVersions", "First_10_ReachRegisterPage",
            "First_LoadingAndRegister_OnPause", "First_11_FinishRegistration", "RegistrationComplete", "NewRegisteredGuest", "Log_In",
            "OpenGameEachDay", "Auto_Registration_Complete", "Tutorial2_Register_Complete_Clean", "First_03_CheckVersionAndSettingCsv",
            "First_04_LoadAssetBundleManifest", "First_05_ConstructCachedBundleNamesList", "First_06_StartLoadingCachedBundles",
            "First_07_FinishLoadingEachCachedBundle", "First_08_LoadLevelAsny", "First_09_StartChangeScene",
        ], events.Except(reached).Select(static line => (string)line["Event"]!).Distinct().Where(static name => name != "TutorialComplete").Take(18));
        Assert.Equal("""{"Version":"1.0.0"}""", Describe(events[0]));
        // The main scene is announced when its loading begins; the next step tells how long that took.
        Assert.Equal("0.000", TimeOf("First_08_LoadLevelAsny"));
        Assert.NotEqual("0.000", TimeOf("First_09_StartChangeScene"));
        Assert.Equal("""{"checkpointName":"10_ReachRegisterPage","Version":"1.0.0"}""",
            Describe(events.Single(static line => (string)line["Event"]! == "First_LoadingAndRegister_OnPause")));
        Assert.Equal("""{"nameTouched":false,"nameChanged":false,"Version":"1.0.0","LeagueLevel":1,"ManagerLevel":1}""",
            Describe(events.Single(static line => (string)line["Event"]! == "Auto_Registration_Complete")));

        using var second = first.StartAgain();
        second.PlayUntil(LoadSceneManager.HOME);
        var later = Read(first).Skip(events.Count).Select(static line => (string)line["Event"]!).ToArray();
        Assert.Contains("Log_In", later);
        Assert.DoesNotContain(later, static name => name.StartsWith("First_") || name == "OpenGameEachDay");

        string TimeOf(string step) => (string)events.Single(line => (string)line["Event"]! == step)["elapseTime"]!;
    }

    private static List<JObject> Read(TestGame game) =>
        [.. File.ReadLines(Path.Combine(game.Folder, "analytics.txt")).Select(JObject.Parse)];

    /// <summary>All but its time and name.</summary>
    private static string Describe(JObject line) =>
        new JObject(line.Properties().Where(static value => value.Name is not ("Time" or "Event"))).ToString(Newtonsoft.Json.Formatting.None);
}
