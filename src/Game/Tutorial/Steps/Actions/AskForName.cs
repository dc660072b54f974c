namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>Offers the player a club of his own.</summary>
internal sealed class AskForName : TutorialAction
{
    protected override void OnEnter()
    {
        Scene!.Guide.SetFree();
        Scene.AskForName();
        Finish();
    }
}
