namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>The floodlights go on, until the step is over.</summary>
internal sealed class TurnOnLight : TutorialAction
{
    public float Time { get; init; } = 0.3f;

    /// <summary>Lamp after lamp, as they do when they are cold.</summary>
    public bool Flickers { get; init; }

    public override void OnExit() => Scene!.Guide.FrontLight.TurnOff(Time);

    protected override void OnEnter()
    {
        if (Flickers) Scene!.Guide.FrontLight.Flicker();
        else Scene!.Guide.FrontLight.TurnOn(Time);
        Finish();
    }
}
