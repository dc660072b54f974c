using Quendrix.Game.Tutorial.Guiding;

namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>Until something can be seen, or no more.</summary>
internal sealed class WaitForObject : TutorialAction
{
    private Target target = null!;

    public string Name { get; init; } = "";

    public bool IsGone { get; init; }

    protected override void OnUpdate(float seconds)
    {
        if (target.Element is null == IsGone) Finish();
    }

    protected override void OnEnter() => target = new Target(Name);
}
