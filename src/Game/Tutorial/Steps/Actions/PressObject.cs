using Quendrix.Game.Tutorial.Guiding;

namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>The assistant presses something herself, as to turn a card over.</summary>
internal sealed class PressObject : TutorialAction
{
    private Target target = null!;

    public string Name { get; init; } = "";

    /// <summary>She presses it again when the step is over.</summary>
    public bool IsUndone { get; init; }

    public override void OnExit()
    {
        if (IsUndone && IsFinished && target.Element is { } pressed) Demonstration.Do([pressed]);
    }

    protected override void OnEnter()
    {
        target = new Target(Name);
        if (target.Element is { } found) Demonstration.Do([found]);
        Finish();
    }
}
