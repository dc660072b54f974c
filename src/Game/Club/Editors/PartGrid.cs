using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Routines;
using Quendrix.Engine.Widgets;

namespace Quendrix.Game.Club.Editors;

/// <summary>All parts for one place, each shown on the design as it is now.</summary>
internal sealed class PartGrid : ScrollView, IPartChoice
{
    /// <summary>Drawing them all at once would hold up the large picture.</summary>
    private const int TilesPerFrame = 2;

    private readonly ItemEditorPopup editor;
    private readonly PartTile[] tiles;
    private Routine? drawing;

    /// <param name="slot">The place in the parts.</param>
    public PartGrid(ItemEditorPopup editor, int slot)
    {
        this.editor = editor;
        tiles = [.. editor.Offer[slot].Select(part => new PartTile(part, () => editor.Choose(slot, part.ID)))];
        Content = new Element { Flow = new GridFlow { Cell = new Vector2(PartTile.Side), Spacing = 16, Padding = new Insets(24) }, Children = tiles };
        Slot = slot;
    }

    private int Slot { get; }

    public void ShowDesign()
    {
        foreach (var tile in tiles) tile.Show(editor.Design[Slot] == tile.Part.ID, editor.IsFree);
        drawing?.Stop();
        if (IsShown) drawing = Run(DrawTiles());
    }

    protected override void OnShown()
    {
        base.OnShown();
        ShowDesign();
    }

    private IEnumerator<Wait> DrawTiles()
    {
        foreach (var (i, tile) in tiles.Index())
        {
            if (i % TilesPerFrame == 0) yield return Wait.Frame;
            tile.Picture = editor.Look(Slot, tile.Part.ID);
        }
    }
}
