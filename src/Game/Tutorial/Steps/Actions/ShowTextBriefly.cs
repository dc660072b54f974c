namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>The assistant says something and steps aside, as there is only something to watch. Whoever presses anything hears it again.</summary>
internal sealed class ShowTextBriefly : ShowText
{
    public float Seconds { get; init; }

    public override void OnExit()
    {
        Scene!.Guide.Pressed = null;
        Scene.Guide.StopTweens(nameof(ShowTextBriefly));
    }

    protected override void OnEnter()
    {
        base.OnEnter();
        Scene!.Guide.Pressed = OnEnter;
        Scene.Guide.After(Seconds, Scene.Guide.HideTutorialPopup, nameof(ShowTextBriefly));
    }
}
