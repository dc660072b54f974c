namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>Lets some seconds pass.</summary>
internal sealed class Wait : TutorialAction
{
    /// <summary>A press as soon as this still belongs to the step before and cuts nothing short.</summary>
    private const float LongestPress = 0.3f;

    private float passed;

    public float Seconds { get; init; }

    /// <summary>Whoever has seen enough presses anything. On pages of the running game he just goes on.</summary>
    public bool IsCutShort { get; init; }

    public override void OnExit()
    {
        if (IsCutShort) Scene!.Guide.Pressed = null;
    }

    protected override void OnUpdate(float seconds)
    {
        if ((passed += seconds) >= Seconds) Finish();
    }

    protected override void OnEnter()
    {
        if (IsCutShort) Scene!.Guide.Pressed = () =>
        {
            if (passed >= LongestPress) Finish();
        };
    }
}
