namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>Only these can be pressed now.</summary>
internal sealed class HighlightObject : TutorialAction
{
    public string[] Targets { get; init; } = [];

    public bool IsDark { get; init; } = true;

    public bool HasHand { get; init; } = true;

    protected override void OnEnter()
    {
        Guide.Light(Targets, IsDark, HasHand);
        Finish();
    }
}
