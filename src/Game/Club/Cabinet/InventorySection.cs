using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Club.Cabinet;

/// <summary>A name, how many the club has, and a tile for each.</summary>
internal sealed class InventorySection : Column
{
    private const float HeadHeight = 44;
    private const float HeadSpacing = 10;

    private static readonly GridFlow Tiles = new() { Cell = InventoryTile.Cell, Spacing = 14, Horizontal = Align.Stretch };

    private readonly Label count = new() { Style = Lettering.Note };
    private readonly Element grid = new() { Flow = Tiles };

    /// <param name="more">Null: there are no others to be had.</param>
    public InventorySection(string name, Action? more) : base(HeadSpacing)
    {
        Children =
        [
            new Row(16)
            {
                Height = HeadHeight,
                Children =
                [
                    new Label { Text = name, Style = Lettering.Heading }, count, new Gap(),
                    new TextButton(Localize("goto_clubshop"), more) { Weight = ButtonWeight.Outlined, Height = HeadHeight, Active = more is not null },
                ],
            },
            grid,
        ];
    }

    public int Columns => Tiles.ColumnsAt(grid.ActualSize.X);

    /// <summary>How many rows fill a place of this height.</summary>
    public static int RowsIn(float height) => (int)((height - HeadHeight - HeadSpacing + Tiles.Spacing) / (Tiles.Cell.Y + Tiles.Spacing));

    public void Show(int owned, IReadOnlyList<InventoryTile> tiles)
    {
        count.Text = Localize("yours_count", owned);
        grid.DestroyChildren();
        foreach (var tile in tiles) grid.Add(tile);
    }
}
