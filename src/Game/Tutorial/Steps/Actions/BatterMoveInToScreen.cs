namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>The batter walks on.</summary>
internal sealed class BatterMoveInToScreen : TutorialAction
{
    public float Time { get; init; } = 0.6f;

    protected override void OnEnter() => Scene!.Guide.Batter.MoveInToScreen(Time, Finish);
}
