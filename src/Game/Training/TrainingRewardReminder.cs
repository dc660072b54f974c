using Quendrix.Game.Core;
using Quendrix.Game.Notifications;

namespace Quendrix.Game.Training;

/// <summary>Somebody has trained enough for a reward and left without it.</summary>
internal sealed class TrainingRewardReminder : Reminder
{
    public override LocalNotificationType Type => LocalNotificationType.RewardTrain4TimesButQuit;

    public override string Page => Ui.Pages.Page.Training;

    public override bool IsForWhoLeaves => true;

    public override string DayKey => "reward4TimesQuitNotifiedDate";

    public override IEnumerable<Occasion> FindOccasions()
    {
        if (UserManager.Instance.SquadData is { TrainingRewardReadyToClaimed: true })
            yield return new Occasion(TimeSpan.FromMinutes(15), Localize("training_reward_message"), Localize("training_reward_title"));
    }
}
