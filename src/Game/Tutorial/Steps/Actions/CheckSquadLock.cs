using Quendrix.Game.Core.Schedule;

namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>Sends "locked" when a match is so near that the manager can't save his squad any more. Then he isn't asked to change it.</summary>
internal sealed class CheckSquadLock : TutorialAction
{
    protected override void OnEnter()
    {
        if (MatchDataManager.Instance.AreSquadsLocked) Send("locked");
        Finish();
    }
}
