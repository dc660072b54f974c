using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Model.Account;

namespace Quendrix.Game.Core;

/// <summary>
/// How far the player has come in the tutorial, and what he chose there. The server remembers it. Pages ask here, and know no
/// tutorial.
/// </summary>
public sealed class TutorialManager : Singleton<TutorialManager>
{
    public const string registrationDoneCheckpointKey = "Registration Done";
    public const string tutorialDoneCheckpointKey = UserData.TutorialDone;

    private const string FirstSessionKey = "IsFirstSession";
    private const string CheckPointKey = "TutorialCheckPoint";
    private const string SkippedKey = "IsTutorialSkipped";

    /// <summary>What is reported when the player comes to a checkpoint.</summary>
    private static readonly Dictionary<string, AnalyticEventID> Reports = new()
    {
        ["Skip Tutorial"] = AnalyticEventID.Tutorial2_01_SkipTutorial,
        ["Tutorial Start"] = AnalyticEventID.Tutorial2_02_TutorialStart,
        ["Squad Done"] = AnalyticEventID.Tutorial2_03_SquadDone,
        ["Cup Done"] = AnalyticEventID.Tutorial2_04_CupDone,
        ["Training Done"] = AnalyticEventID.Tutorial2_05_TrainingDone,
        ["Training Reward"] = AnalyticEventID.Tutorial2_06_TrainingReward,
        ["Registration"] = AnalyticEventID.Tutorial2_07_Registration,
        [registrationDoneCheckpointKey] = AnalyticEventID.Tutorial2_08_RegistrationDone,
        [tutorialDoneCheckpointKey] = AnalyticEventID.Tutorial2_09_TutorialDone,
    };

    /// <summary>The player didn't want a tutorial. He needn't say so again, wherever the game was cut off.</summary>
    public bool SkipTutorial => Stage!.Services.Preferences.Has(SkippedKey);

    /// <summary>What the player wants to be called; the registration takes it.</summary>
    public string selectedManagerName { get; set; } = "";

    /// <summary>He typed in the field of the name, if only to keep the proposed one.</summary>
    public bool isNameTouched { get; set; }

    /// <summary>He didn't take the proposed name.</summary>
    public bool isNameChanged { get; set; }

    /// <summary>How many names were refused before.</summary>
    public int banClubNameCountHappenedCount { get; set; }

    public bool IsTutorialCompleted => UserManager.Instance.UserData is { IsTutorialCompleted: true };

    /// <summary>How far he came before he had a club. It stays on the device, so that he can go on there.</summary>
    public string CheckPoint => Stage!.Services.Preferences.GetText(CheckPointKey);

    /// <summary>For checkpoints before the registration, of which the server knows nothing.</summary>
    public void Reach(string checkPoint)
    {
        Stage!.Services.Preferences.Set(CheckPointKey, checkPoint);
        Report(checkPoint);
    }

    /// <summary>Whoever plays here next begins at the start.</summary>
    public void ResetCheckPoint() => Stage!.Services.Preferences.Delete(CheckPointKey);

    /// <summary>A manager who begins at the start may want it.</summary>
    public void ForgetSkip()
    {
        if (CheckPoint.Length == 0) Stage!.Services.Preferences.Delete(SkippedKey);
    }

    /// <summary>The player looks at something else, or comes back.</summary>
    public void SendNewTutorialFlowPauseCheckPoint()
    {
        if (Enum.TryParse<AnalyticEventID>($"Tutorial2_Pause_{CheckPoint.Replace(" ", "")}", out var paused)) Report(paused);
    }

    /// <summary>The player wants his club at once.</summary>
    public void Skip()
    {
        Stage!.Services.Preferences.Set(SkippedKey, "true");
        Report("Skip Tutorial");
    }

    /// <summary>Only the first start of the tutorial on a device counts as the first session.</summary>
    public void CheckAndSetFirstSession()
    {
        var preferences = Stage!.Services.Preferences;
        preferences.Set(FirstSessionKey, preferences.Has(FirstSessionKey) ? "false" : "true");
    }

    /// <param name="then">Runs when the server knows.</param>
    public void UpdateCheckPoint(string checkPoint, Action? then = null)
    {
        UserManager.Instance.UserData!.TutorialCheckPoint = checkPoint;
        NetworkController.Instance.UpdateTutorialCheckPoint(checkPoint).Quietly().Always(() =>
        {
            Report(checkPoint);
            then?.Invoke();
        });
    }

    private void Report(string checkPoint)
    {
        if (Reports.TryGetValue(checkPoint, out var reached)) Report(reached);
        if (checkPoint != tutorialDoneCheckpointKey) return;
        AnalyticManager.Instance.Report(AnalyticEventID.TutorialComplete);
        Stage!.Services.Preferences.Set(FirstSessionKey, "false");
    }

    private void Report(AnalyticEventID happened) =>
        AnalyticManager.Instance.Report(happened, ("isFirstSession", Stage!.Services.Preferences.GetText(FirstSessionKey) == "true"));
}
