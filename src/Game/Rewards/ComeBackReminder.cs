using Quendrix.Game.Notifications;

namespace Quendrix.Game.Rewards;

/// <summary>Whoever stays away for some days hears each evening of the reward that waits.</summary>
internal sealed class ComeBackReminder : Reminder
{
    private const int Days = 15;
    private const int Hour = 21;

    public override LocalNotificationType Type => LocalNotificationType.RewardNotEnterGameForOneDay;

    public override IEnumerable<Occasion> FindOccasions()
    {
        var now = Engine.Stage.Current.Time.GetLocalNow().DateTime;
        return from day in Enumerable.Range(1, Days)
               select new Occasion(now.Date.AddDays(day).AddHours(Hour) - now, Localize("daily_reward_message"), Localize("daily_reward_title"));
    }
}
