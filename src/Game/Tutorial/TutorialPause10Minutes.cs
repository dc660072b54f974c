using Quendrix.Game.Notifications;

namespace Quendrix.Game.Tutorial;

/// <summary>Somebody has left in the middle of the tutorial.</summary>
internal sealed class TutorialPause10Minutes : Reminder
{
    public override LocalNotificationType Type => LocalNotificationType.TutorialInactive10Min;

    public override bool IsForWhoLeaves => true;

    public override bool IsForNewcomers => true;

    public override IEnumerable<Occasion> FindOccasions() => [new(TimeSpan.FromMinutes(10), Localize("tutorial_inactive_10m"))];
}
