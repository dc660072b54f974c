using Quendrix.Game.Tutorial.Guiding;

namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>The assistant stands on a certain side, or comes nearer, until the step is over.</summary>
internal sealed class MoveAssistant : TutorialAction
{
    public Standing To { get; init; }

    public float Size { get; init; } = 1;

    public override void OnExit() => Scene!.Guide.MoveAssistant(Standing.Free, size: 1);

    protected override void OnEnter()
    {
        Scene!.Guide.MoveAssistant(To, Size);
        Finish();
    }
}
