using Quendrix.Game.Notifications;

namespace Quendrix.Game.Tutorial;

/// <summary>Somebody has left the tutorial a day ago.</summary>
internal sealed class TutorialPauseOfADay : Reminder
{
    public override LocalNotificationType Type => LocalNotificationType.TutorialInactive24Hour;

    public override bool IsForWhoLeaves => true;

    public override bool IsForNewcomers => true;

    public override IEnumerable<Occasion> FindOccasions() => [new(TimeSpan.FromDays(1), Localize("tutorial_inactive_24h"))];
}
