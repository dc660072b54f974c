namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>Offers the player a club of his own.</summary>
internal sealed class AskForName : TutorialAction
{
    protected override void OnEnter()
    {
        Guide.SetFree();
        Scene.AskForName();
        Finish();
    }
}
