using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Game.Alliance.Nominations;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Alliance.Playoffs;

/// <summary>The alliance league: what the week asks of the alliance now, and below it the round.</summary>
internal sealed class AllianceLeagueUI : Element, IShowsModel, IEachFrame
{
    private readonly AllianceLeagueTableUI allianceLeagueTableUi = new() { Grow = 1 };
    private readonly LeagueRules rules = new() { Grow = 1 };
    private readonly Element week = new() { Place = Place.Fill };
    private readonly AllianceSquadUI squad;
    private DateTime nextChange;

    public AllianceLeagueUI()
    {
        week.Add(new BarLine(Localize(AllianceLeagueSubPage.Key)));
        week.Add(new Column(28)
        {
            Place = Place.Inside(BaseContentCanvas.Room), Children = [new AllianceMatchDetailUI(() => ShowSquad(true)) { Height = 470 }, allianceLeagueTableUi, rules],
        });
        Add(week);
        squad = Add(new AllianceSquadUI(() => ShowSquad(false)) { Place = Place.Fill, Active = false });
    }

    private static AllianceLeagueManager League => AllianceLeagueManager.Instance;

    public void ShowModel()
    {
        var table = League.AllianceLeagueTableData;
        (allianceLeagueTableUi.Active, rules.Active) = (table is not null, table is null);
        if (table is not null) allianceLeagueTableUi.PopulateData(table);
        nextChange = AllianceLeagueManager.FindNextChange(table?.TeamMatch.SelectMany(static teams => teams.Matches) ?? []);
    }

    private void ShowSquad(bool isOpen) => (week.Active, squad.Active) = (!isOpen, isOpen);

    /// <summary>Whoever stays here sees matches begin and end.</summary>
    public void EachFrame(float seconds)
    {
        if (DataManager.Instance.ServerTime < nextChange) return;
        nextChange = DataManager.Instance.ServerTime.AddMinutes(1);
        AllianceManager.Instance.Refresh();
    }
}
