using Quendrix.Game.Players.Table;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;
using Quendrix.Model.Squad.Moves;
using Quendrix.Model.Squad.SquadValidation;

namespace Quendrix.Game.Squad.Older;

/// <summary>Where everybody stands in the formation that is shown: the keeper first, then the bowler, the inner ring, the outer field and the bench.</summary>
internal static class PositionColumn
{
    public static TableColumn<PlayerData> Of(SquadEditor editor) =>
        new(Localize("column_place"), 64, player => TextOf(editor, player)) { SortBy = SortButtonType.Position, Style = Lettering.Note };

    /// <summary>Sorts by it as it says, and by all other columns as the table does.</summary>
    public static void SortIn(PlayerTable table, SquadEditor editor)
    {
        var others = table.Sorter!;
        table.Sorter = (players, column, isDescending) =>
        {
            if (column != SortButtonType.Position)
            {
                others(players, column, isDescending);
                return;
            }
            players.Sort((one, other) => RankOf(editor, one).CompareTo(RankOf(editor, other)));
            if (isDescending) players.Reverse();
        };
        // Only in this order do the eleven stand together.
        table.AreApart = (before, player) => table.SortedBy == SortButtonType.Position && IsOnField(editor, before) != IsOnField(editor, player);
    }

    private static bool IsOnField(SquadEditor editor, PlayerData player) => editor.SpotOf(player) is SquadSpot.Field;

    private static string TextOf(SquadEditor editor, PlayerData player) =>
        editor.SpotOf(player) is SquadSpot.Field field ? PositionOf(field).Key : PlaceText.Of(player, editor.Squad);

    private static FieldPosition PositionOf(SquadSpot.Field field) => FieldPosition.All.First(position => position.Name == field.Position);

    private static (int Group, int Number) RankOf(SquadEditor editor, PlayerData player) => editor.SpotOf(player) switch
    {
        SquadSpot.Field { Position: ValidationUtil.FIELD_WK } => (0, 0),
        SquadSpot.Field { Position: ValidationUtil.FIELD_BL } => (1, 0),
        SquadSpot.Field field => (PositionOf(field).IsOuter ? 3 : 2, int.Parse(PositionOf(field).Key.AsSpan(1), null)),
        SquadSpot.Bench bench => (4, (int)bench.Role),
        _ => (5, 0),
    };
}
