using Quendrix.Engine.Widgets;
using Quendrix.Game.Tutorial.Guiding;

namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>Until a tab or another choice is on.</summary>
internal sealed class WaitForChoice : TutorialAction
{
    private Target target = null!;

    public string Name { get; init; } = "";

    protected override void OnUpdate(float seconds)
    {
        if (target.Element is Toggle { IsOn: true }) Finish();
    }

    protected override void OnEnter() => target = new Target(Name);
}
