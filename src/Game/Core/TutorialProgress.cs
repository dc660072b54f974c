using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Model.Account;

namespace Quendrix.Game.Core;

/// <summary>How far the player has come in the tutorial, and what he chose there. The server remembers it. Pages ask here, and know no tutorial.</summary>
public sealed class TutorialProgress : Singleton<TutorialProgress>
{
    public const string registrationDoneCheckpointKey = "Registration Done";
    public const string tutorialDoneCheckpointKey = UserData.TutorialDone;

    private const string FirstSessionKey = "IsFirstSession";

    /// <summary>The player didn't want a tutorial; the registration tells the server.</summary>
    public bool SkipTutorial { get; set; }

    /// <summary>What the player wants to be called; the registration takes it.</summary>
    public string selectedManagerName { get; set; } = "";

    /// <summary>He typed in the field of the name, if only to keep the proposed one.</summary>
    public bool isNameTouched { get; set; }

    /// <summary>He didn't take the proposed name.</summary>
    public bool isNameChanged { get; set; }

    public bool IsTutorialCompleted => UserManager.Instance.UserData is { IsTutorialCompleted: true };

    /// <summary>Only the first start of the tutorial on a device counts as the first session.</summary>
    public void BeginSession()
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
        var preferences = Stage!.Services.Preferences;
        var isDone = checkPoint == tutorialDoneCheckpointKey;
        AnalyticManager.Instance.Report(
            isDone ? AnalyticEventID.Tutorial2_09_TutorialDone : AnalyticEventID.Tutorial2_08_RegistrationDone,
            ("isFirstSession", preferences.GetText(FirstSessionKey) == "true"));
        if (isDone) preferences.Set(FirstSessionKey, "false");
    }
}
