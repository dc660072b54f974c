using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;

namespace Quendrix.Game.Club.Editors;

/// <summary>All parts for one place, each shown on the design as it is now.</summary>
internal sealed class PartGrid : ScrollView, IPartChoice
{
    private readonly ItemEditorPopup editor;
    private readonly PartTile[] tiles;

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
        foreach (var tile in tiles) tile.Show(editor.Look(Slot, tile.Part.ID), editor.Design[Slot] == tile.Part.ID, editor.IsFree);
    }
}
