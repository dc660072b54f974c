using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Game.Players.Table;
using Quendrix.Game.Squad.Saving;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Model.Squad.Moves;

namespace Quendrix.Game.Squad.LineUp;

/// <summary>All players, and in tabs beside them the batting order, the overs and the bench.</summary>
internal sealed class SquadLineUpTable : Card
{
    private readonly SquadEditor editor;
    private readonly SquadTableContent players;
    private readonly PlayerTable batters;
    private readonly SquadBowlerOrderListTable overs;
    private readonly PlayerTable bench;
    private readonly TabPages pages;

    /// <inheritdoc cref="SquadTableContent(SquadEditor, Action{PlayerData}, IReadOnlyList{TableColumn{PlayerData}}, TableColumn{PlayerData})"/>
    public SquadLineUpTable(SquadEditor editor, SquadSaving saving, Action<PlayerData> open, IReadOnlyList<TableColumn<PlayerData>>? borrowed = null)
    {
        this.editor = editor;
        var quality = borrowed is null ? Columns.Quality : Columns.QualityPercent;
        players = new SquadTableContent(editor, open, borrowed);
        overs = new SquadBowlerOrderListTable(editor, open);
        batters = new PlayerTable(ColumnsBehind(BattingPlace, Columns.Batting with { IsSpare = false, Style = Lettering.Strong }))
        {
            RowClicked = open, SpotOf = player => new SquadSpot.Batter(editor.Squad.Batters.IndexOf(player.ID)),
        };
        bench = new PlayerTable(ColumnsBehind(BenchPlace, quality)) { RowClicked = open, SpotOf = editor.SpotOf };
        Name = "table";
        Body =
        [
            pages = new TabPages((Localize("players"), () => players), (Localize("batting_order"), () => batters),
                (Localize("bowling_order"), () => overs), (Localize("substitutes"), () => bench)),
            new SaveSquadPanel(saving),
        ];
        pages.Tabs.Changed.Add(_ => PageChanged?.Invoke());
    }

    /// <summary>Told when another tab was chosen.</summary>
    public Action? PageChanged { get; set; }

    public bool IsAboutBowling => pages.Current == overs;

    public void Open(LineUpTab tab) => pages.Tabs.Chosen = (int)tab;

    public void Reset()
    {
        players.Reset();
        foreach (var list in new[] { batters, bench }) list.List.Offset = Vector2.Zero;
    }

    public void Open(NodeType view)
    {
        Open(LineUpTab.Players);
        players.Open(view);
    }

    public void Show()
    {
        var squad = editor.Squad;
        players.Show();
        batters.Items = [.. squad.Batters.Select(squad.GetPlayerData).OfType<PlayerData>()];
        overs.Show();
        bench.Items =
        [
            .. squad.LineUp.Where(static slot => SquadData.IsReserveOrSubstitute(slot.Role)).OrderBy(static slot => slot.Role)
                .Select(slot => squad.GetPlayerData(slot.PlayerID)).OfType<PlayerData>(),
        ];
    }

    /// <summary>The order is the manager's own, so no head sorts.</summary>
    private static TableColumn<PlayerData>[] ColumnsBehind(Func<PlayerData, string> place, TableColumn<PlayerData> quality) =>
    [
        new("", 60, place) { Style = Lettering.Strong with { Size = 22 }, Align = Align.Start },
        .. new[] { Columns.Name, Columns.Role, quality, Columns.Condition }.Select(static column => column with { SortBy = null }),
    ];

    private string BattingPlace(PlayerData player) => $"{player.GetBattingOrder(editor.Squad)}";

    /// <summary>Substitutes have numbers; reserves come after them.</summary>
    private string BenchPlace(PlayerData player) => player.GetSquadRole(editor.Squad) is { } role && SquadData.IsSubstitute(role)
        ? $"{role - SquadRole.Substitute1 + 1}"
        : PlaceText.Reserve;
}
