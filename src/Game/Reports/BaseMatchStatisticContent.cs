using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Live;

namespace Quendrix.Game.Reports;

/// <summary>What both sides of a match have done, side by side.</summary>
public sealed class BaseMatchStatisticContent : Column
{
    private readonly StatisticRow[] rows =
    [
        Count("runs", static side => side.Runs), Count("boundary4", static side => side.Boundry4), Count("boundary6", static side => side.Boundry6),
        new("avg_strike_rate", static side => HasBatted(side) ? side.AvgBattingStrikeRate : null),
        new("avg_econ_rate", static side => side.AvgEconomyRate > 0 ? side.AvgEconomyRate : null) { Decimals = 2, IsLessBetter = true },
        Count("wickets_lost", static side => side.WicketsLost, isLessBetter: true), Count("extras", static side => side.Extras),
        Count("thirties", static side => side.Thirties), Count("centuries", static side => side.Centuries),
        new("run_rate", static side => HasBatted(side) ? side.RunRate : null) { Decimals = 2 },
    ];

    private readonly ClubData home;
    private readonly ClubData away;
    private readonly Label note = new() { Style = Lettering.Small, Wraps = true, TextAlign = Align.Center, Active = false };

    public BaseMatchStatisticContent(ClubData home, ClubData away) : base(10, new Insets(28, 12))
    {
        (this.home, this.away) = (home, away);
        Children = [new StatisticHead(home, away), note, .. rows];
        var (homeColor, awayColor) = TeamColors.Choose(home, away);
        foreach (var row in rows) row.Colors = ((uint)homeColor.ToArgb(), (uint)awayColor.ToArgb());
    }

    /// <summary>What has to be known of the figures; empty where they are those of the whole match.</summary>
    public string Note
    {
        set => (note.Text, note.Active) = (value, value.Length > 0);
    }

    /// <param name="isHomeChased">
    /// For a second innings that is still played and a first one whose balls nobody knows: whether the guests bat now. What the others
    /// have counted is estimated for as many balls. Null: all is as it is.
    /// </param>
    public void Show(LiveStats.TeamStats homeStats, LiveStats.TeamStats awayStats, bool? isHomeChased = null)
    {
        var (first, second) = isHomeChased == true ? (homeStats, awayStats) : (awayStats, homeStats);
        var part = isHomeChased is null ? 1 : Math.Min(1, (float)second.playTime.BallsBowled / Math.Max(1, first.playTime.BallsBowled));
        Note = part < 1 ? Localize("stats_scaled", (isHomeChased == true ? home : away).Name, MatchTexts.CountOvers(second.playTime.BallsBowled)) : "";
        foreach (var row in rows) row.Show(homeStats, awayStats, isHomeChased == true ? part : 1, isHomeChased == false ? part : 1);
    }

    private static StatisticRow Count(string name, Func<LiveStats.TeamStats, float> countOf, bool isLessBetter = false) =>
        new(name, side => HasBatted(side) ? countOf(side) : null) { IsCount = true, IsLessBetter = isLessBetter };

    private static bool HasBatted(LiveStats.TeamStats side) => side.playTime.BallsBowled > 0;
}
