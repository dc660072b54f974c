/*
 * Draws a thumb worked out afresh from the view's Offset and Range, and turns pulls on it back
 * into an Offset. A press sets the grip, which the drags after it reuse, so Pressed has to come
 * before Dragged. Along and PlaceOf reduce both directions to one axis, counted from the left or
 * upper end.
 */
using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using SkiaSharp;

namespace Quendrix.Engine.Widgets;

/// <summary>Shows which part of a scroll view's contents is seen, and moves them when it is pulled. It lies over their edge.</summary>
internal sealed class ScrollBar : Element, IPressHandler, IDragHandler, IHoverHandler
{
    private const float Thickness = 16;
    private const float EndMargin = 8;
    private const float ShortestThumb = 48;

    private static readonly SKColor Color = new(0xFF7A8A83);

    private readonly ScrollView view;
    private readonly bool isVertical;

    private bool isHovered;
    private float grip;

    public ScrollBar(ScrollView view, bool isVertical)
    {
        this.view = view;
        this.isVertical = isVertical;
        CatchesPointer = true;
        Painted = false;
        Place = isVertical ? Place.Right(Thickness, EndMargin) : Place.Bottom(Thickness, EndMargin);
    }

    private float Length => Along(ActualSize);

    /// <summary>
    /// Range is only the hidden part, so Length + Range stands for the whole contents. With a
    /// length of 400, a range of 1200 gives 400 * 400 / 1600 = 100; a range of 6000 would give 25
    /// and is raised to 48.
    /// </summary>
    private float ThumbLength => Math.Max(ShortestThumb, Length * Length / (Length + Along(view.Range)));

    /// <summary>
    /// The clamp keeps the thumb on the bar while the contents are pulled beyond their ends.
    /// </summary>
    private float ThumbStart => Math.Clamp(Along(view.Offset) / Along(view.Range), 0, 1) * (Length - ThumbLength);

    /// <summary>Without something to scroll it neither shows nor takes the pointer.</summary>
    public void Fit(bool isNeeded)
    {
        if (Painted != isNeeded) Painted = isNeeded;
    }

    public void Pressed(PointerEvent pointer)
    {
        var place = PlaceOf(pointer) - ThumbStart;
        // Pressed on the thumb, that point stays under the pointer; pressed beside it, the thumb's
        // middle jumps there.
        grip = place >= 0 && place <= ThumbLength ? place : ThumbLength / 2;
        Pull(pointer);
    }

    public void Released(PointerEvent pointer)
    {
    }

    public void Dragged(PointerEvent pointer) => Pull(pointer);

    public void PointerEntered(PointerEvent pointer) => Light(true);

    public void PointerExited(PointerEvent pointer) => Light(false);

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        var width = isHovered ? 10 : 6;
        // Hovered, the thumb grows inwards only: edge goes from 6 to 2, and 4 units stay free on
        // the outer side.
        var (start, length, edge) = (ThumbStart, ThumbLength, Thickness - width - 4);
        var thumb = isVertical ? SKRect.Create(edge, start, width, length) : SKRect.Create(start, edge, length, width);
        canvas.DrawRoundRect(thumb, width / 2f, width / 2f, Brush.Solid(Color.WithAlpha((byte)(isHovered ? 230 : 140))));
    }

    private float Along(Vector2 vector) => isVertical ? vector.Y : vector.X;

    private float PlaceOf(PointerEvent pointer)
    {
        var rect = WorldRect;
        // World y grows upwards but offsets grow downwards, hence the distance from the top.
        return isVertical ? (rect.YMax - pointer.WorldPosition.Y) / WorldScale.Y : (pointer.WorldPosition.X - rect.X) / WorldScale.X;
    }

    private void Pull(PointerEvent pointer)
    {
        if (Length <= ThumbLength || view.IsLocked) return;
        // With length 400, thumb 100 and grip 30, a pointer at 180 gives 150 / 300 = 0.5, half the
        // range. The guard above keeps the divisor over 0.
        var share = Math.Clamp((PlaceOf(pointer) - grip) / (Length - ThumbLength), 0, 1);
        view.Offset = isVertical ? view.Offset with { Y = share * view.Range.Y } : view.Offset with { X = share * view.Range.X };
    }

    private void Light(bool hovered)
    {
        isHovered = hovered;
        Redraw();
    }
}
