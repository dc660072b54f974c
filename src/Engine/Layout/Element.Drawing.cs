using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Nodes;
using SkiaSharp;

namespace Quendrix.Engine.Layout;

public partial class Element
{
    /// <summary>Of this element and all below it, as one picture. Zero still takes the pointer.</summary>
    public float Opacity
    {
        get;
        set => Change(ref field, value);
    } = 1;

    /// <summary>False: this element isn't drawn and takes no pointer, but its children go on.</summary>
    public bool Painted
    {
        get;
        set => Change(ref field, value);
    } = true;

    /// <summary>Draws this element and all below it without colours.</summary>
    public bool Grey
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>Cuts off what children show outside.</summary>
    public bool ClipsChildren
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>Moves the drawing of all below by less than a pixel, so that it stays sharp and steady while it slides.</summary>
    internal bool LiesOnPixels { get; set; }

    /// <summary>Draws this element and all below it above everything of a lower order, wherever it stands in the tree.</summary>
    public int? Order
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>When it moves, all else stays as it is: for what is carried or flies over the rest. Drawing that costs less.</summary>
    public bool MovesAlone { get; init; }

    /// <summary>Asks for a new picture. Needed only where something that is drawn changed without a setter of this class.</summary>
    public void Redraw()
    {
        if (IsShown) Stage!.Picture.Invalidate();
    }

    /// <summary>Asks for a new picture of this element alone, which costs less than one of all.</summary>
    protected void RedrawAlone()
    {
        if (IsShown) Stage!.Picture.Invalidate(this);
    }

    /// <summary>For setters: takes a value over, and asks for a new picture when it is another one.</summary>
    protected void Change<T>(ref T property, T value)
    {
        if (EqualityComparer<T>.Default.Equals(property, value)) return;
        property = value;
        Redraw();
    }

    /// <summary>The opacity that is drawn: less than <see cref="Opacity"/> for what can't be used now.</summary>
    protected internal virtual float ShownOpacity => Opacity;

    /// <summary>How far the drawing reaches beyond the edges, as a shadow does.</summary>
    protected internal virtual float Overhang => 0;

    /// <summary>Draws this element and all below it as one picture, of which <see cref="Draw"/> below can take parts away.</summary>
    protected virtual bool IsLayered => false;

    /// <summary><see cref="Draw"/> can apply opacity and grey itself, which spares a layer while there are no children.</summary>
    protected virtual bool BlendsItself => false;

    /// <summary><see cref="Draw"/> has to apply opacity and grey itself now.</summary>
    protected bool BlendsAlone => BlendsItself && Children.Count == 0;

    internal void Paint(PaintPass pass)
    {
        var opacity = ShownOpacity;
        if (opacity <= 0) return;
        var nudge = pass.Nudge;
        if (LiesOnPixels) pass.MoveToPixels(this);
        if (IsLayered || (opacity < 1 || Grey) && !BlendsAlone) pass.PaintLayer(this, opacity);
        else PaintItself(pass);
        pass.Nudge = nudge;
    }

    /// <summary>With all below it, at full opacity.</summary>
    internal void PaintItself(PaintPass pass)
    {
        var (canvas, matrix, size) = (pass.Canvas, pass.MatrixOf(this), ActualSize);
        canvas.SetMatrix(matrix);
        if (Painted) TryDraw(canvas, size);
        if (ClipsChildren)
        {
            canvas.Save();
            canvas.SetMatrix(matrix);
            Clip(canvas, size);
        }
        PaintChildren(this, pass);
        if (ClipsChildren) canvas.Restore();
    }

    /// <summary>Draws the element itself. The canvas has its origin in the upper left corner, y down, in UI units.</summary>
    protected virtual void Draw(SKCanvas canvas, Vector2 size)
    {
    }

    /// <summary>An element that fails is left out from then on; the rest of the picture stays.</summary>
    private void TryDraw(SKCanvas canvas, Vector2 size)
    {
        var depth = canvas.SaveCount;
        try
        {
            Draw(canvas, size);
        }
        catch (Exception exception)
        {
            Log.Error($"{Name} can't be drawn", exception);
            canvas.RestoreToCount(depth);
            Painted = false;
        }
    }

    protected virtual void Clip(SKCanvas canvas, Vector2 size) => canvas.ClipRect(new SKRect(0, 0, size.X, size.Y));

    private static void PaintChildren(Node parent, PaintPass pass)
    {
        for (var i = 0; i < parent.Children.Count; i++)
        {
            if (!parent.Children[i].Active) continue;
            if (parent.Children[i] is not Element child) PaintChildren(parent.Children[i], pass);
            else if (child.Order is null) child.Paint(pass);
        }
    }
}
