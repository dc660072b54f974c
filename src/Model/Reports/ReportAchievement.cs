using Quendrix.Model.Rewards;

namespace Quendrix.Model.Reports;

/// <summary>How far a match brought an achievement.</summary>
public sealed class ReportAchievement
{
    public int AchievementID { get; set; }
    public AchievementStatus Status { get; set; }
    public AchievementType Type { get; set; }

    /// <summary>Progress before the match.</summary>
    public int BeforeMatch { get; set; }

    /// <summary>Progress after it.</summary>
    public int Progress { get; set; }
    public int Target { get; set; }
}
