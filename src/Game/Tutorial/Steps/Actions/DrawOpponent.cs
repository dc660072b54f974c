using Quendrix.Game.Cup.Play;
using Quendrix.Game.Ui;

namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>Draws whom the practice club plays, as before every cup match. Any press hurries it.</summary>
internal sealed class DrawOpponent : TutorialAction
{
    public override void OnExit() => Scene!.Guide.Pressed = null;

    protected override void OnEnter()
    {
        var popup = new CupMatchingAnimationPopup(new CupPlay(Scene!.Club.FindCup(), finished: Finish) { Played = Finish });
        Scene.Guide.Pressed = popup.Hurry;
        UIManager.inst!.Show(popup);
    }
}
