namespace Quendrix.Game.Notifications;

/// <summary>
/// One thing that the manager is reminded of. It stands with the feature that it is about, and is found by itself. After each answer
/// of the server it is asked again what there is to say, so a reminder whose reason is gone is withdrawn by nobody saying it any more.
/// </summary>
public abstract class Reminder
{
    public abstract LocalNotificationType Type { get; }

    /// <summary>Where a press on it leads; null when there is nothing to do.</summary>
    public virtual string? Page => null;

    /// <summary>What that page is to show.</summary>
    public virtual object? Subject => null;

    /// <summary>Those that can't are left out at night.</summary>
    public virtual bool CanWaitForMorning => true;

    /// <summary>Only for who has minimised the game or ended it. Delays count from that moment.</summary>
    public virtual bool IsForWhoLeaves => false;

    /// <summary>Only for who hasn't finished the tutorial; all others are only for who has.</summary>
    public virtual bool IsForNewcomers => false;

    /// <summary>The preference that remembers on which day it was told last; null when it may be told more than once a day.</summary>
    public virtual string? DayKey => null;

    /// <summary>What there is to say, as things stand.</summary>
    public abstract IEnumerable<Occasion> FindOccasions();
}
