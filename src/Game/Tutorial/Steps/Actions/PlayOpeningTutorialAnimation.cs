namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>A ball breaks the screen. Nobody has to see it to its end.</summary>
internal sealed class PlayOpeningTutorialAnimation : TutorialAction
{
    public override void OnExit() => Scene!.Guide.Opening.Finish();

    protected override void OnEnter() => Scene!.Guide.Opening.PlayAnimation(Finish);
}
