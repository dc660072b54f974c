using Quendrix.Engine.Drawing;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using SkiaSharp;

namespace Quendrix.Engine.Widgets;

/// <summary>The open list of a <see cref="DropDown"/>. It covers the window, so that a press beside it does nothing but close it.</summary>
internal sealed class DropDownList : Element, IPressHandler, IKeyHandler, IEachFrame
{
    private const float Gap = 8;
    private const float Padding = 8;
    private const float RowHeight = 60;

    /// <summary>Where this is free below, the list opens downwards.</summary>
    private const float GoodHeight = 6 * RowHeight;

    private static readonly PanelLook Look = new() { Fill = SKColors.White, Radius = 16, Shadow = new Shadow(0x66000000, 14, 40) };

    private readonly DropDown owner;
    private readonly Panel panel;
    private readonly ListView<DropDownOption> rows;

    public DropDownList(DropDown owner)
    {
        this.owner = owner;
        Place = Place.Fill;
        Order = int.MaxValue;
        CatchesPointer = HoldsFocus = true;
        rows = new ListView<DropDownOption>
        {
            Place = Place.Inside(new Insets(Padding)),
            RowHeight = RowHeight,
            CreateRow = () => new DropDownRow(owner),
            Items = owner.Options,
        };
        Add(panel = new Panel { Look = Look, Children = [rows] });
    }

    public void EachFrame(float seconds) => StandBesideOwner();

    public void Pressed(PointerEvent pointer)
    {
        if (pointer.Target == this) owner.Close();
    }

    public void Released(PointerEvent pointer)
    {
    }

    public bool KeyPressed(KeyPress press)
    {
        if (press.Key != Key.Escape) return false;
        owner.Close();
        return true;
    }

    /// <summary>Starts at the chosen option.</summary>
    public void TakeFocus()
    {
        StandBesideOwner();
        var start = Math.Max(0, owner.Chosen);
        rows.Show(start);
        Stage!.Keyboard.Focus(rows.RowOf(start));
    }

    private void StandBesideOwner()
    {
        var (at, screen) = (owner.WorldRect, WorldRect);
        var (below, above) = (at.Y - screen.Y - 2 * Gap, screen.YMax - at.YMax - 2 * Gap);
        var wanted = owner.Options.Count * RowHeight + 2 * Padding;
        var isBelow = below >= Math.Min(wanted, GoodHeight) || below >= above;
        var height = Math.Min(wanted, isBelow ? below : above);
        var bottom = isBelow ? at.Y - Gap - height : at.YMax + Gap;
        panel.Place = Place.BottomLeft(at.X - screen.X, bottom - screen.Y, at.Width, height);
    }
}
