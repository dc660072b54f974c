using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Alliance.League;

namespace Quendrix.Game.Alliance.Playoffs;

/// <summary>The two encounters of the round, the earlier first.</summary>
internal sealed class AllianceLeagueTableUI : Card
{
    private readonly Engine.Layout.Column matchRowContainer = new(12);

    public AllianceLeagueTableUI() => (Padding, Body) = (new Insets(28, 20), [matchRowContainer]);

    public void PopulateData(AllianceLeagueTableData table)
    {
        Title = Localize(table.Round == AllianceLeagueRounds.Semifinal ? AllianceLeagueRounds.Semifinal : AllianceLeagueRounds.Final);
        var matches = table.TeamMatch.OrderBy(static teams => teams.FirstMatchTime).ToList();
        Note = matches.Count == 0 ? "" : $"{matches[0].FirstMatchTime:ddd}";
        matchRowContainer.DestroyChildren();
        foreach (var teams in matches) matchRowContainer.Add(new AllianceLeagueMatchRow(teams, table));
    }
}
