using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Alliance;
using Quendrix.Model.Alliance.League;

namespace Quendrix.Game.Alliance.Playoffs;

/// <summary>The alliance league: what the week asks of the alliance now, and below it the round.</summary>
internal sealed class AllianceLeagueUI : Element, IShowsModel, IEachFrame
{
    private readonly AllianceLeagueTableUI allianceLeagueTableUi = new() { Grow = 1 };
    private readonly LeagueRules rules = new() { Grow = 1 };
    private DateTime nextChange;

    public AllianceLeagueUI()
    {
        Add(new BarLine(Localize(AllianceLeagueSubPage.Key)));
        Add(new Column(28) { Place = Place.Inside(BaseContentCanvas.Room), Children = [new AllianceMatchDetailUI { Height = 470 }, allianceLeagueTableUi, rules] });
    }

    private static AllianceLeagueManager League => AllianceLeagueManager.Instance;

    public void ShowModel()
    {
        var table = League.AllianceLeagueTableData;
        (allianceLeagueTableUi.Active, rules.Active) = (table is not null, table is null);
        if (table is not null) allianceLeagueTableUi.PopulateData(table);
        nextChange = AllianceLeagueManager.FindNextChange(table?.TeamMatch.SelectMany(static teams => teams.Matches) ?? []);
    }

    /// <summary>Whoever stays here sees matches begin and end.</summary>
    public void EachFrame(float seconds)
    {
        if (DataManager.Instance.ServerTime < nextChange) return;
        nextChange = DataManager.Instance.ServerTime.AddMinutes(1);
        AllianceManager.Instance.Refresh();
    }
}
