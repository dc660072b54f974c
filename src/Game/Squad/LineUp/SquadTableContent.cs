using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Players.Table;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;
using Quendrix.Model.Squad.Moves;

namespace Quendrix.Game.Squad.LineUp;

/// <summary>
/// The whole squad in one table, with columns for four questions: how they are, how long they stay, how famous they are, what
/// they did.
/// </summary>
internal sealed class SquadTableContent : Column
{
    private const float ViewsHeight = 56;

    private readonly TableColumn<PlayerData> place;
    private readonly Tabs views = new(Localize("general"), Localize("contract"), Localize("fame"), Localize("stats")) { Height = ViewsHeight };
    private readonly SquadEditor editor;

    /// <param name="place">What the first column tells; usually who bats when.</param>
    /// <param name="borrowed">What matters of players whom others have lent. The manager's own are marked among them.</param>
    public SquadTableContent(
        SquadEditor editor, Action<PlayerData> open, IReadOnlyList<TableColumn<PlayerData>>? borrowed = null, TableColumn<PlayerData>? place = null)
    {
        this.editor = editor;
        this.place = place ?? Columns.Place;
        Add(Table = new PlayerTable(borrowed ?? General)
        {
            RowClicked = open, SpotOf = player => new SquadSpot.Row(player.ID, InOrder: place is null),
            IsMarked = borrowed is null ? null : static player => UserManager.Instance.SquadData.IsInSquad(player.ID),
        });
        Add(views);
        views.Active = borrowed is null;
        views.Changed.Add(ChangeSubTable);
        Table.SortBy(this.place.SortBy!.Value);
    }

    public PlayerTable Table { get; }

    private TableColumn<PlayerData>[] General =>
        [place, Columns.NameAndNumber, Columns.Role, Columns.Quality, Columns.Age, Columns.Condition, Columns.Morale, Columns.Status];

    /// <summary>In a narrow window names matter more.</summary>
    private static TableColumn<PlayerData> Spare(TableColumn<PlayerData> column) => column with { IsSpare = true };

    public void Show() => Table.Items = editor.Squad.Players;

    /// <summary>Whoever comes to the page finds the usual columns in the usual order, from the top.</summary>
    public void Reset()
    {
        if (views.Active) views.Chosen = (int)NodeType.General;
        Table.SortBy(place.SortBy!.Value);
        Table.List.Offset = Vector2.Zero;
    }

    public void Open(NodeType view) => views.Chosen = (int)view;

    private void ChangeSubTable(int view) => Table.Columns = (NodeType)view switch
    {
        NodeType.General => General,
        NodeType.Contract => [place, Columns.NameAndNumber, Spare(Columns.Quality), Columns.Years, Columns.Wage, Spare(Columns.Value)],
        NodeType.Fame => [place, Columns.NameAndNumber, Spare(Columns.Quality), Columns.Age, Columns.Fame, Columns.FameChange],
        _ => [place, Columns.NameAndNumber, Spare(Columns.Quality), Columns.Matches, Columns.Runs, Columns.Wickets],
    };
}
