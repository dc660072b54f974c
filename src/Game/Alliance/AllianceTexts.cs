using Quendrix.Game.Core;
using Quendrix.Model.Alliance;

namespace Quendrix.Game.Alliance;

internal static class AllianceTexts
{
    public static string GetAlliancePosition(AllianceRole role) => role switch
    {
        AllianceRole.Captain => Localize("al_pos_captain"),
        AllianceRole.ViceCaptain => Localize("al_pos_vicecaptain"),
        AllianceRole.Memeber => Localize("al_pos_member"),
        _ => "",
    };

    /// <summary>How long ago, in the largest unit that fits.</summary>
    public static string Since(DateTime time) => Describe(DataManager.Instance.ServerTime - time);

    public static string Until(DateTime time) => Describe(time - DataManager.Instance.ServerTime);

    private static string Describe(TimeSpan span) => span switch
    {
        { TotalDays: >= 1 } time => Localize("duration_days", Math.Round(time.TotalDays)),
        { TotalHours: >= 1 } time => Localize("duration_hours", Math.Round(time.TotalHours)),
        var time => Localize("duration_minutes", Math.Max(1, Math.Round(time.TotalMinutes))),
    };

    /// <summary>The place, once there is one, and the level below it.</summary>
    public static (string, string) LeaguePlace(AllianceMemberInfo member) =>
        (member.LeaguePosition < 1 ? "–" : TextFormat.Position(member.LeaguePosition), Localize("al_league_level", member.LeagueLevel));

    /// <summary>In percent.</summary>
    public static string WinRate(float rate, int played) => played == 0 ? "–" : rate >= 100 ? "100%" : $"{rate:0.#}%";
}
