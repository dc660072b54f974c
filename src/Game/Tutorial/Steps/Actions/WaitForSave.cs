using Quendrix.Game.Core;

namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>Until the line-up is saved, or as it was.</summary>
internal sealed class WaitForSave : TutorialAction
{
    protected override void OnUpdate(float seconds)
    {
        if (!UserManager.Instance.SquadManager.IsDataChanged) Finish();
    }

    protected override void OnEnter()
    {
    }
}
