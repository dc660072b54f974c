using Quendrix.Game.Core;

namespace Quendrix.Game.Tutorial.Steps.Actions;

/// <summary>The practice club has trained enough for a day, so its sponsors pay.</summary>
internal sealed class UpdateSquardTrainCount : TutorialAction
{
    protected override void OnEnter()
    {
        var squad = UserManager.Instance.SquadData;
        (squad.TrainingCount, squad.TrainingRewardReadyToClaimed) = (DataManager.Instance.TrainingSettings.MinimumTrainPerDay, true);
        UserManager.Instance.TellChange();
        Finish();
    }
}
