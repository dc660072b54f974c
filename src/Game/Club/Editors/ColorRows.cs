/*
 * Lays out two rows of swatches, one for each of two slots of the editor's design. A click only
 * passes the choice to the editor; the marks follow when ShowDesign reads the design again.
 */
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Club.Editors;

/// <summary>The first and the second colour. None can be both.</summary>
internal sealed class ColorRows : Column, IPartChoice
{
    private readonly ItemEditorPopup editor;
    private readonly (int Slot, ColorToggleNode[] Swatches)[] rows;

    public ColorRows(ItemEditorPopup editor, int first, int second) : base(18, new Insets(32, 26))
    {
        // Must be set before the rows are made, since AddRow reads it.
        this.editor = editor;
        rows = [AddRow(first, "first_colour"), AddRow(second, "second_colour")];
    }

    public void ShowDesign()
    {
        // Both choices are needed for each row: with red first and blue second, the first row
        // checks red and bars blue, the second the reverse.
        var used = rows.Select(row => editor.Design[row.Slot]).ToArray();
        foreach (var (slot, swatches) in rows)
            foreach (var swatch in swatches)
                swatch.Show(isChosen: editor.Design[slot] == swatch.Color, isTaken: editor.Design[slot] != swatch.Color && used.Contains(swatch.Color));
    }

    private (int, ColorToggleNode[]) AddRow(int slot, string name)
    {
        ColorToggleNode[] swatches = [.. editor.Offer[slot].Select(part => new ColorToggleNode(part.ID, () => editor.Choose(slot, part.ID)))];
        Add(new Label { Text = Localize(name), Style = Lettering.Strong });
        Add(new Element { Name = name, Flow = new GridFlow { Cell = new(ColorToggleNode.Side), Spacing = 14 }, Children = swatches });
        return (slot, swatches);
    }
}
