using Quendrix.Game.Core;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Club;

/// <summary>Tells how far the manager has come with an achievement.</summary>
public static class AchievementProgress
{
    /// <summary>Empty for buildings: how much is built, the ground shows better than a number.</summary>
    public static string Describe(AchievementData achievement, int progress) =>
        achievement.Type == AchievementType.Architect ? "" : $"{Format(achievement, progress)} / {Format(achievement, achievement.Target)}";

    /// <summary>One is about money, which is counted in thousands.</summary>
    private static string Format(AchievementData achievement, int number) =>
        achievement.Type == AchievementType.Quendrix ? ((decimal)number).FormatNumberToMillions(isPositiveOnly: true) : $"{number:#,0}";
}
