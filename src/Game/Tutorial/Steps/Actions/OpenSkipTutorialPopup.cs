namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>The player chooses: a few minutes with the assistant, or his own club at once.</summary>
internal sealed class OpenSkipTutorialPopup : TutorialAction
{
    public string PlayEvent { get; init; } = "";

    protected override void OnEnter() => Scene!.Welcome(() => Send(PlayEvent));
}
