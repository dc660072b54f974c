using Quendrix.Game.Tutorial.Guiding;

namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>Shows how far the player has come.</summary>
internal sealed class SetProgressStep : TutorialAction
{
    public TutorialStep Step { get; init; }

    /// <summary>What the player is to look at meanwhile.</summary>
    public string[] Watched { get; init; } = [];

    protected override void OnEnter()
    {
        Scene!.Guide.Progress.Show(Step);
        Scene.Guide.KeepClear(Watched);
        Finish();
    }
}
