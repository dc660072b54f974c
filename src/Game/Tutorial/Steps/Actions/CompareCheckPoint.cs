using Quendrix.Game.Core;

namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>Goes on where the player left off.</summary>
internal sealed class CompareCheckPoint : TutorialAction
{
    public string CompareTo { get; init; } = "";

    public string EqualEvent { get; init; } = "";

    protected override void OnEnter()
    {
        if (TutorialManager.Instance.CheckPoint == CompareTo) Send(EqualEvent);
        Finish();
    }
}
