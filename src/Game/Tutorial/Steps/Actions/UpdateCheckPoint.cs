using Quendrix.Game.Core;

namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>Remembers how far the player has come.</summary>
internal sealed class UpdateCheckPoint : TutorialAction
{
    public string CheckPoint { get; init; } = "";

    protected override void OnEnter()
    {
        TutorialManager.Instance.Reach(CheckPoint);
        Scene!.Club.KeepLineUp();
        Finish();
    }
}
