namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>Lets some seconds pass.</summary>
internal sealed class Wait : TutorialAction
{
    private float left;

    public float Seconds { get; init; }

    protected override void OnUpdate(float seconds)
    {
        if ((left -= seconds) <= 0) Finish();
    }

    protected override void OnEnter() => left = Seconds;
}
