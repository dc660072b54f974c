namespace Quendrix.Model.Rewards;

public enum AchievementStatus
{
    Locked,

    /// <summary>Reached, but the manager hasn't seen the popup yet.</summary>
    Unlocked,
    Notified,
}
