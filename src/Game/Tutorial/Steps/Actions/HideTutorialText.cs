namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>The assistant steps aside where all of the screen matters.</summary>
internal sealed class HideTutorialText : TutorialAction
{
    protected override void OnEnter()
    {
        Scene!.Guide.HideTutorialPopup();
        Finish();
    }
}
