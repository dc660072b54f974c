namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>The batter goes where he is needed.</summary>
internal sealed class BatterMoveOutFromScreen : TutorialAction
{
    public float Time { get; init; } = 0.6f;

    public bool IsMoveRight { get; init; }

    protected override void OnEnter() => Scene!.Guide.Batter.MoveOutOfScreen(IsMoveRight, Time, Finish);
}
