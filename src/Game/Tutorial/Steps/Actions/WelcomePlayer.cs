using Quendrix.Game.Players;
using Quendrix.Game.Ui;

namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>Whoever has joined the club is celebrated.</summary>
internal sealed class WelcomePlayer : TutorialAction
{
    protected override void OnEnter()
    {
        if (NewPlayer.Find() is { } player) UIManager.inst!.Show(new PlayerSignedPopup(player, isBrief: true));
        Finish();
    }
}
