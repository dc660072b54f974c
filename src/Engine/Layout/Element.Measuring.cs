using System.Numerics;

namespace Quendrix.Engine.Layout;

/// <summary>
/// Sizes and matrices are kept until anything anywhere changes: one number for layouts, one for places. That is cheaper to
/// keep right than a chain of marks through the tree, and working out a whole page takes less than drawing one of its cards.
/// </summary>
public partial class Element
{
    private Vector2 actualSize;
    private Matrix3x2 localToWorld;
    private long sizeVersion;
    private long matrixVersion;
    private long arrangedVersion;
    private long contentVersion;
    private long slotVersion;
    private Rect slot;
    private float contentWidth;
    private float contentHeight;
    private float contentHeightWidth;

    /// <summary>How children are lined up; without it each child stands at its own <see cref="Place"/>.</summary>
    public Flow? Flow
    {
        get;
        set
        {
            field = value;
            InvalidateLayout();
        }
    }

    /// <summary>The share of a row's or column's spare room that this child takes.</summary>
    public float Grow
    {
        get;
        set
        {
            field = value;
            InvalidateLayout();
        }
    }

    /// <summary>
    /// It never gets higher, whatever its <see cref="Place"/> offers or its contents ask for. Its pivot says where it then stands in a higher
    /// place.
    /// </summary>
    public float HighestHeight
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            InvalidateLayout();
        }
    } = float.PositiveInfinity;

    /// <summary>False: the parent's <see cref="Flow"/> passes over this child.</summary>
    public bool InFlow
    {
        get;
        set
        {
            field = value;
            InvalidateLayout();
        }
    } = true;

    private LayoutVersions Versions => (Stage ?? Stage.Current)?.LayoutVersions ?? LayoutVersions.BeforeAll;

    /// <summary>The place that the parent's flow gave, measured from its upper left corner with y down.</summary>
    private Rect? Slot => slotVersion == Versions.Layout ? slot : null;

    /// <summary>Call when the size of the contents changed.</summary>
    public void InvalidateLayout()
    {
        Versions.Layout++;
        Versions.Place++;
        Redraw();
    }

    /// <summary>Call when the size of the contents changed, but not that of the element, as it has its own.</summary>
    protected void InvalidateContent() => contentVersion = 0;

    /// <summary>The width that the contents ask for. Known at once, also before the first drawing.</summary>
    public float ContentWidth
    {
        get
        {
            if (contentVersion != Versions.Layout) MeasureContent();
            return contentWidth;
        }
    }

    /// <summary>The height that the contents ask for at a width.</summary>
    public float ContentHeight(float width)
    {
        if (contentVersion != Versions.Layout) MeasureContent();
        if (contentHeightWidth == width) return contentHeight;
        contentHeightWidth = width;
        return contentHeight = MeasureHeight(width);
    }

    /// <summary>The width that a row gives this child: its own, or what its contents ask for.</summary>
    internal float WantedWidth => float.IsNaN(place.Size.X) ? ContentWidth : place.Size.X;

    internal float WantedHeight(float width) => Math.Min(float.IsNaN(place.Size.Y) ? ContentHeight(width) : place.Size.Y, HighestHeight);

    /// <summary>It still serves in less width than it asks for, as a text that is cut or gets smaller.</summary>
    protected internal virtual bool CanBeNarrower =>
        Flow is not null && float.IsNaN(place.Size.X) && Children.Any(static child => child is Element { Active: true, CanBeNarrower: true });

    internal void GiveSlot(Rect given)
    {
        slot = given;
        slotVersion = Versions.Layout;
    }

    /// <summary>Own contents, not children; the flow measures those.</summary>
    protected virtual float MeasureWidth() => Flow?.MeasureWidth(this) ?? 0;

    protected virtual float MeasureHeight(float width) => Flow?.MeasureHeight(this, width) ?? 0;

    private void MeasureContent()
    {
        contentVersion = Versions.Layout;
        contentHeightWidth = float.NaN;
        contentWidth = MeasureWidth();
    }

    /// <summary>For setters: what moves alone is drawn anew where it was and where it is, all else with the whole picture.</summary>
    private void Move<T>(ref T property, T value)
    {
        if (EqualityComparer<T>.Default.Equals(property, value)) return;
        if (MovesAlone) RedrawAlone();
        property = value;
        Versions.Place++;
        if (MovesAlone) RedrawAlone();
        else Redraw();
    }

    private void ResolveSize()
    {
        var parent = ParentElement;
        if (parent?.Flow is not null && InFlow && Active) parent.ArrangeChildren();
        actualSize = Slot is { } given ? given.Size : FreeSize(parent?.ActualSize ?? Stage?.CanvasSize ?? Vector2.Zero);
        sizeVersion = Versions.Layout;
    }

    private Vector2 FreeSize(Vector2 outer)
    {
        var span = (place.AnchorMax - place.AnchorMin) * outer;
        var width = span.X + (float.IsNaN(place.Size.X) ? ContentWidth : place.Size.X);
        var height = span.Y + (float.IsNaN(place.Size.Y) ? ContentHeight(width) : place.Size.Y);
        return new Vector2(width, Math.Min(height, HighestHeight));
    }

    /// <summary>Gives all children their slots, once for each version of the layout.</summary>
    private void ArrangeChildren()
    {
        var size = ActualSize;
        if (arrangedVersion == Versions.Layout) return;
        arrangedVersion = Versions.Layout;
        Flow!.Arrange(this, size);
    }

    private void ResolveMatrix()
    {
        var local = rotation == 0
            ? Matrix3x2.CreateScale(scale)
            : Matrix3x2.CreateScale(scale) * Matrix3x2.CreateRotation(rotation * MathF.PI / 180);
        // Asking for the size has the parent's flow give the slot, too.
        _ = ActualSize;
        local.Translation = PivotInParent();
        localToWorld = ParentElement is { } parent ? local * parent.LocalToWorld : local;
        matrixVersion = Versions.Place;
    }
}
