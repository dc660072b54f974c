using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Game.Alliance.Nominations;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Scrolling;

namespace Quendrix.Game.Alliance.Playoffs;

/// <summary>The alliance league: its week, what that asks of the alliance now, and the playoffs.</summary>
internal sealed class AllianceLeagueUI : Element, IShowsModel, IEachFrame
{
    public const string Key = "al_league";

    private const float PathHeight = 128;

    /// <summary>The playoffs need so much room beside the own match, or below it.</summary>
    private const float RoomBeside = 1700;

    private readonly LeagueWeekSteps path = new() { Width = 0, Grow = 1 };
    private readonly AllianceMatchDetailUI match;
    private readonly PlayoffsCard playoffs = new() { Width = 0, Grow = 0.37f };
    private readonly PageCards week;
    private Element? squad;
    private DateTime nextChange;
    private Vector2 shownSize;

    public AllianceLeagueUI()
    {
        match = new AllianceMatchDetailUI(OpenSquad) { Width = 0, Grow = 0.63f };
        Add(week = new PageCards([(PathHeight, 1), (756, 2)], highRows: [(PathHeight, 1), (820, 1), (740, 1)]) { Children = [path, match, playoffs] });
    }

    private static AllianceLeagueManager League => AllianceLeagueManager.Instance;

    public void ShowModel()
    {
        if (squad is AllianceSquadDraft && !AllianceSquadSaving.IsDrafting) OpenSquad();
        path.Show(League.Period);
        playoffs.Show(League.Bracket);
        ShowRoom();
        nextChange = AllianceLeagueManager.FindNextChange(League.AllianceLeagueTableData?.TeamMatch.SelectMany(static teams => teams.Matches) ?? []);
    }

    /// <summary>Rules and prizes leave the own match enough room anywhere.</summary>
    private void ShowRoom()
    {
        shownSize = ActualSize;
        playoffs.Grow = ActualSize.X >= RoomBeside ? 0.37f : 0.6f;
        match.HasNeighbour = playoffs.Active = League.Bracket is null || week.HasHighRows(ActualSize.Y) || ActualSize.X >= RoomBeside;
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
        if (ActualSize != shownSize) ShowRoom();
        if (DataManager.Instance.ServerTime < nextChange) return;
        nextChange = DataManager.Instance.ServerTime.AddMinutes(1);
        AllianceManager.Instance.Refresh();
    }
}
