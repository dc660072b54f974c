using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Game.Alliance.Nominations;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Scrolling;

namespace Quendrix.Game.Alliance.Playoffs;

/// <summary>The alliance league: what the week asks of the alliance now, and below it the round.</summary>
internal sealed class AllianceLeagueUI : Element, IShowsModel, IEachFrame
{
    public const string Key = "al_league";

    private const float RoomForOne = 1000;

    /// <summary>In a window that is high enough the rules stay when the round is there.</summary>
    private const float RoomForBoth = 1430;

    private readonly AllianceLeagueTableUI allianceLeagueTableUi = new() { Grow = 1 };
    private readonly LeagueRules rules = new() { Grow = 1 };
    private readonly Column cards;
    private readonly Element week = new() { Place = Place.Fill };
    private Element? squad;
    private DateTime nextChange;

    public AllianceLeagueUI()
    {
        week.Add(cards = new Column(28)
        {
            Place = BaseContentCanvas.TopOfRoom, Children = [new AllianceMatchDetailUI(OpenSquad) { Height = 470 }, allianceLeagueTableUi, rules],
        });
        Add(week);
    }

    private static AllianceLeagueManager League => AllianceLeagueManager.Instance;

    public void ShowModel()
    {
        if (squad is AllianceSquadDraft && !AllianceSquadSaving.IsDrafting) OpenSquad();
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

    /// <summary>Each visit begins with the week.</summary>
    protected override void OnHidden()
    {
        CloseSquad();
        base.OnHidden();
    }

    /// <summary>Once the matches have begun there is nothing to change any more, but to look at.</summary>
    private void OpenSquad()
    {
        squad?.Destroy();
        squad = Add<Element>(AllianceSquadSaving.IsDrafting ? new AllianceSquadDraft(CloseSquad) : new AllianceSquadUI(CloseSquad));
        squad.Place = Place.Fill;
        ShowWeek(false);
    }

    private void CloseSquad()
    {
        squad?.Destroy();
        squad = null;
        ShowWeek(true);
    }

    /// <summary>While the squad is open no sub-page is turned by chance.</summary>
    private void ShowWeek(bool isOpen)
    {
        week.Active = isOpen;
        if (Nearest<ScrollRectSnap>() is { } pages) pages.IsLocked = !isOpen;
    }

    /// <summary>Whoever stays here sees matches begin and end.</summary>
    public void EachFrame(float seconds)
    {
        ShowRules();
        if (DataManager.Instance.ServerTime < nextChange) return;
        nextChange = DataManager.Instance.ServerTime.AddMinutes(1);
        AllianceManager.Instance.Refresh();
    }
}
