namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>The floodlights go on, until the step is over.</summary>
internal sealed class TurnOnLight : TutorialAction
{
    public float Time { get; init; } = 0.3f;

    public override void OnExit() => Scene!.Guide.FrontLight.TurnOff(Time);

    protected override void OnEnter()
    {
        Scene!.Guide.FrontLight.TurnOn(Time);
        Finish();
    }
}
