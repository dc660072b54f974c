using Quendrix.Game.Tutorial.Guiding;

namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>The assistant stands on a certain side, comes nearer, or is a shadow, until the step is over.</summary>
internal sealed class MoveAssistant : TutorialAction
{
    public Standing To { get; init; }

    public float Size { get; init; } = 1;

    public bool IsInShadow { get; init; }

    public override void OnExit() => Scene!.Guide.MoveAssistant();

    protected override void OnEnter()
    {
        Scene!.Guide.MoveAssistant(To, Size, IsInShadow);
        Finish();
    }
}
