namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>The batter walks on.</summary>
internal sealed class BatterMoveInToScreen : TutorialAction
{
    public float Time { get; init; } = 0.6f;

    public bool IsFromRight { get; init; }

    protected override void OnEnter() => Scene!.Guide.Batter.MoveInToScreen(IsFromRight, Time, Finish);
}
