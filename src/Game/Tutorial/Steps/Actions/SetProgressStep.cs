using Quendrix.Game.Tutorial.Guiding;

namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>Shows how far the player has come.</summary>
internal sealed class SetProgressStep : TutorialAction
{
    public TutorialStep Step { get; init; }

    /// <summary>What the player is to look at meanwhile.</summary>
    public string[] Watched { get; init; } = [];

    /// <summary>False where the way out is the way on.</summary>
    public bool CanBeSkipped { get; init; } = true;

    protected override void OnEnter()
    {
        Scene!.Guide.Progress.Show(Step, CanBeSkipped);
        Scene.Guide.KeepClear(Watched);
        Finish();
    }
}
