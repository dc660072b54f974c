using System.Globalization;
using Quendrix.Model.Ground;

namespace Quendrix.Model.Rewards;

/// <summary>Reads what stands in the descriptions of tasks, and works out what a claim has brought.</summary>
public static class ManagerLevelUtils
{
    private const string Level = "Level";

    /// <summary>As in "Stadium Level 3".</summary>
    public static string Describe(FacilityType facility, int level) => $"{facility} {Level} {level}";

    /// <summary>As in "Level12".</summary>
    public static string Describe(int level) => $"{Level}{level}";

    public static (FacilityType Facility, int Level) GetUpgradeBuildingProgressFromDescription(string desc)
    {
        var end = desc.IndexOf($" {Level}", StringComparison.Ordinal);
        return (Enum.Parse<FacilityType>(desc[..end]), ReadNumber(desc[(end + 1 + Level.Length)..]));
    }

    public static int GetLevelUpProgressFromDescription(string desc) => ReadNumber(desc[Level.Length..]);

    private static int ReadNumber(string text) => int.Parse(text, NumberStyles.AllowLeadingWhite, CultureInfo.InvariantCulture);
}
