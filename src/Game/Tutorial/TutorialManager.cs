using Quendrix.Game.Core;
using Quendrix.Game.Net;

namespace Quendrix.Game.Tutorial;

/// <summary>How far the player has come in the tutorial. The server remembers it.</summary>
public sealed class TutorialManager : Singleton<TutorialManager>
{
    public const string registrationDoneCheckpointKey = "Registration Done";
    public const string tutorialDoneCheckpointKey = "Tutorial Done";

    /// <summary>The player didn't want a tutorial; the registration tells the server.</summary>
    public bool SkipTutorial { get; set; }

    /// <summary>What the player wants to be called; the registration takes it.</summary>
    public string selectedManagerName { get; set; } = "";

    /// <summary>He typed in the field of the name, if only to keep the proposed one.</summary>
    public bool isNameTouched { get; set; }

    /// <summary>He didn't take the proposed name.</summary>
    public bool isNameChanged { get; set; }

    public bool IsTutorialCompleted => UserManager.Instance.UserData?.TutorialCheckPoint == tutorialDoneCheckpointKey;

    public void UpdateCheckPoint(string checkPoint)
    {
        UserManager.Instance.UserData!.TutorialCheckPoint = checkPoint;
        NetworkController.Instance.UpdateTutorialCheckPoint(checkPoint).Quietly();
    }
}
