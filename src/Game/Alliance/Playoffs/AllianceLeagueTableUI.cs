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
        (Title, Note) = table.Round == AllianceLeagueRounds.Semifinal
            ? (Localize(AllianceLeagueRounds.Semifinal), Localize("al_week_days_3")) : (Localize(AllianceLeagueRounds.Final), Localize("al_week_days_4"));
        matchRowContainer.DestroyChildren();
        foreach (var teams in table.TeamMatch.OrderBy(static teams => teams.FirstMatchTime))
            matchRowContainer.Add(new AllianceLeagueMatchRow(teams, table));
    }
}
