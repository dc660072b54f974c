using Quendrix.Game.Core;
using Quendrix.Game.Notifications;
using Quendrix.Game.Ui.Scenes;

namespace Quendrix.Game.Tutorial;

/// <summary>A new player's first minutes.</summary>
public sealed class TutorialPlay : GameScene
{
    public TutorialPlay() => Add(new TutorialRegisterMessage());

    protected override void OnStarted()
    {
        LoadingScreen.Active = false;
        TutorialProgress.Instance.BeginSession();
        _ = LocalNotificationManager.Instance;
    }
}
