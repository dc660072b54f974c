using Quendrix.Game.Cup.Play;
using Quendrix.Game.Ui;

namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>Draws whom the practice club plays, as before every cup match.</summary>
internal sealed class DrawOpponent : TutorialAction
{
    protected override void OnEnter() =>
        UIManager.inst!.Show(new CupMatchingAnimationPopup(new CupPlay(Scene!.Club.FindCup(), finished: Finish) { Played = Finish }));
}
