using Quendrix.Model.Reports;

namespace Quendrix.Game.Reports.Older;

/// <summary>Somebody who stood behind a side at a match.</summary>
/// <param name="Percent">How much he lifted it.</param>
public sealed record Supporter(string Name, bool IsHome, bool IsManager, int Percent)
{
    private const int managerPercentValue = 8;
    private const int attendentPercentMaxValue = 10;

    /// <summary>Both managers, who never miss a match of their clubs.</summary>
    public static IReadOnlyList<Supporter> Of(MatchReportData report) =>
    [
        new(NameOf(report.homeTeam), IsHome: true, IsManager: true, managerPercentValue),
        new(NameOf(report.awayTeam), IsHome: false, IsManager: true, managerPercentValue),
    ];

    /// <summary>All who paid to get in stand behind the hosts.</summary>
    public static Supporter Of(int fans, int capacity) =>
        new(Localize("fans"), IsHome: true, IsManager: false, GetAttendentPercent(fans, capacity));

    /// <summary>The fuller the ground, the more.</summary>
    internal static int GetAttendentPercent(int fans, int capacity) =>
        capacity > 0 ? attendentPercentMaxValue * Math.Min(fans, capacity) / capacity : 0;

    private static string NameOf(TeamData side) => side.User.Name is { Length: > 0 } name ? name : side.Club.Name;
}
