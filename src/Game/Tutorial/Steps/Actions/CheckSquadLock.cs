using Quendrix.Game.Core.Schedule;

namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>"locked" happens where a match is so near that the manager couldn't save what he is about to be asked for.</summary>
internal sealed class CheckSquadLock : TutorialAction
{
    protected override void OnEnter()
    {
        if (MatchDataManager.Instance.AreSquadsLocked) Send("locked");
        Finish();
    }
}
