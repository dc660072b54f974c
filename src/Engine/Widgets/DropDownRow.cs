/*
 * Shows one option of a drop-down and hands a click on it to the owner as an index. A row serves
 * different items in turn, so Show must set anew everything that depends on the item, or traces of
 * the one before would remain.
 */
using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using SkiaSharp;

namespace Quendrix.Engine.Widgets;

internal sealed class DropDownRow : Control, IClickHandler, IListRow<DropDownOption>
{
    private static readonly SKColor Line = new(0x30808C86);

    private readonly DropDown owner;
    private readonly Image picture = new() { Width = 40, Height = 30 };
    private readonly Label label;
    private bool hasDivider;

    public DropDownRow(DropDown owner)
    {
        this.owner = owner;
        Radius = 10;
        Flow = new RowFlow { Spacing = 14, Padding = new Insets(12, 0) };
        Add(picture);
        Add(label = new Label { Style = owner.Style, Grow = 1 });
    }

    public int Option { get; private set; }

    public void Show(DropDownOption item, int index)
    {
        Option = index;
        hasDivider = item.HasDivider;
        Interactable = item.CanBeChosen;
        // Compared only here: a row already on view takes up a new choice when Show is called
        // again.
        Fill = index == owner.Chosen ? new SKColor(0xFFDFF5E6) : Fill.None;
        picture.Sprite = item.Picture;
        picture.Active = item.Picture is not null;
        label.Text = item.Text;
    }

    void IClickHandler.Clicked(PointerEvent pointer)
    {
        if (AcceptsInput) owner.Choose(Option);
    }

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        base.Draw(canvas, size);
        // Lies within the row's own lowest 2 units, so it adds nothing to the height.
        if (hasDivider) canvas.DrawRect(0, size.Y - 2, size.X, 2, Brush.Solid(Line));
    }
}
