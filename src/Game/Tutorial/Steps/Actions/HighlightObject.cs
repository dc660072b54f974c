using Quendrix.Game.Tutorial.Guiding;

namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>Only these can be pressed now.</summary>
internal sealed class HighlightObject : TutorialAction
{
    public string[] Targets { get; init; } = [];

    public bool IsDark { get; init; } = true;

    public bool IsBlack { get; init; }

    public HoleShape Shape { get; init; }

    public Gesture Shows { get; init; } = Gesture.Do;

    protected override void OnEnter()
    {
        Guide.Light(new Spotlight(Targets, IsDark, Shape, Shows, IsBlack));
        Finish();
    }
}
