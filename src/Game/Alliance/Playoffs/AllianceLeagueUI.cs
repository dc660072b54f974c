using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Game.Alliance.Nominations;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Alliance.Playoffs;

/// <summary>The alliance league: what the week asks of the alliance now, and below it the round.</summary>
internal sealed class AllianceLeagueUI : Element, IShowsModel, IEachFrame
{
    private const float RoomForOne = 1000;

    /// <summary>In a window that is high enough the rules stay when the round is there.</summary>
    private const float RoomForBoth = 1430;

    private readonly AllianceLeagueTableUI allianceLeagueTableUi = new() { Grow = 1 };
    private readonly LeagueRules rules = new() { Grow = 1 };
    private readonly Column cards;
    private readonly Element week = new() { Place = Place.Fill };
    private readonly AllianceSquadDraft draft;
    private readonly AllianceSquadUI squad;
    private DateTime nextChange;

    public AllianceLeagueUI()
    {
        week.Add(new BarLine(Localize(AllianceLeagueSubPage.Key)));
        week.Add(cards = new Column(28)
        {
            Place = BaseContentCanvas.TopOfRoom, Children = [new AllianceMatchDetailUI(OpenSquad) { Height = 470 }, allianceLeagueTableUi, rules],
        });
        Add(week);
        draft = Add(new AllianceSquadDraft(() => Show(week)) { Place = Place.Fill, Active = false });
        squad = Add(new AllianceSquadUI { Place = Place.Fill, Active = false, OnBackSquadPage = () => Show(week) });
    }

    private static AllianceLeagueManager League => AllianceLeagueManager.Instance;

    public void ShowModel()
    {
        var table = League.AllianceLeagueTableData;
        allianceLeagueTableUi.Active = table is not null;
        ShowRules();
        if (table is not null) allianceLeagueTableUi.PopulateData(table);
        nextChange = AllianceLeagueManager.FindNextChange(table?.TeamMatch.SelectMany(static teams => teams.Matches) ?? []);
    }

    private void ShowRules()
    {
        var hasRoom = ActualSize.Y - BaseContentCanvas.Room.Height >= RoomForBoth;
        rules.Active = hasRoom || !allianceLeagueTableUi.Active;
        cards.HighestHeight = rules.Active && allianceLeagueTableUi.Active ? RoomForBoth : RoomForOne;
    }

    /// <summary>Once the matches have begun there is nothing to change any more, but to look at.</summary>
    private void OpenSquad() => Show(AllianceSquadSaving.IsDrafting ? draft : squad);

    private void Show(Element part) => (week.Active, draft.Active, squad.Active) = (part == week, part == draft, part == squad);

    /// <summary>Whoever stays here sees matches begin and end.</summary>
    public void EachFrame(float seconds)
    {
        ShowRules();
        if (DataManager.Instance.ServerTime < nextChange) return;
        nextChange = DataManager.Instance.ServerTime.AddMinutes(1);
        AllianceManager.Instance.Refresh();
    }
}
