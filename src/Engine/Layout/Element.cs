using System.Numerics;
using Quendrix.Engine.Nodes;

namespace Quendrix.Engine.Layout;

/// <summary>
/// A node with a place on the screen. Sizes and places are worked out when someone asks, so they are right at once,
/// also straight after a change. World space is UI units, y up, with its origin in the middle of the screen.
/// </summary>
public partial class Element : Node
{
    private Place place = Place.Center(float.NaN, float.NaN);
    private Vector2 scale = Vector2.One;
    private float rotation;

    /// <summary>Anchors, pivot, position and size at once. A size that isn't a number fits the contents.</summary>
    public Place Place
    {
        get => place;
        set
        {
            if (place with { Position = value.Position } == value) Move(ref place, value);
            else
            {
                place = value;
                InvalidateLayout();
            }
        }
    }

    public Vector2 AnchorMin
    {
        get => place.AnchorMin;
        set => Place = place with { AnchorMin = value };
    }

    public Vector2 AnchorMax
    {
        get => place.AnchorMax;
        set => Place = place with { AnchorMax = value };
    }

    public Vector2 Pivot
    {
        get => place.Pivot;
        set => Place = place with { Pivot = value };
    }

    /// <summary>The pivot's offset from the anchor, y up. Below a <see cref="Flow"/>: from the place that it gives.</summary>
    public Vector2 Position
    {
        get => place.Position;
        set => Place = place with { Position = value };
    }

    /// <summary>The size beyond the span of the anchors. Not a number: as large as the contents.</summary>
    public Vector2 Size
    {
        get => place.Size;
        set => Place = place with { Size = value };
    }

    public float Width
    {
        get => place.Size.X;
        set => Size = place.Size with { X = value };
    }

    public float Height
    {
        get => place.Size.Y;
        set => Size = place.Size with { Y = value };
    }

    public Vector2 Scale
    {
        get => scale;
        set => Move(ref scale, value);
    }

    /// <summary>Degrees, counter-clockwise.</summary>
    public float Rotation
    {
        get => rotation;
        set => Move(ref rotation, value);
    }

    /// <summary>The nearest element above, which this one is placed in.</summary>
    public Element? ParentElement
    {
        get
        {
            for (var node = Parent; node is not null; node = node.Parent)
                if (node is Element element) return element;
            return null;
        }
    }

    /// <summary>The size on the screen in UI units, before scaling.</summary>
    public Vector2 ActualSize
    {
        get
        {
            if (sizeVersion != Versions.Layout) ResolveSize();
            return actualSize;
        }
    }

    /// <summary>Corners relative to the pivot.</summary>
    public Rect LocalRect
    {
        get
        {
            var size = ActualSize;
            return new Rect(-place.Pivot.X * size.X, -place.Pivot.Y * size.Y, size.X, size.Y);
        }
    }

    /// <summary>Where it stands among its parent's <see cref="LocalRect"/>, scaled but not turned.</summary>
    public Rect RectInParent
    {
        get
        {
            var (rect, pivot) = (LocalRect, PivotInParent());
            return new Rect(pivot.X + rect.X * scale.X, pivot.Y + rect.Y * scale.Y, rect.Width * scale.X, rect.Height * scale.Y);
        }
    }

    public Matrix3x2 LocalToWorld
    {
        get
        {
            if (matrixVersion != Versions.Place) ResolveMatrix();
            return localToWorld;
        }
    }

    /// <summary>Where the pivot is in world space.</summary>
    public Vector2 WorldPosition
    {
        get => LocalToWorld.Translation;
        set
        {
            var parent = ParentElement?.LocalToWorld ?? Matrix3x2.Identity;
            if (!Matrix3x2.Invert(parent, out var worldToParent)) return;
            Position += Vector2.Transform(value, worldToParent) - PivotInParent();
        }
    }

    /// <summary>Bottom left, top left, top right, bottom right.</summary>
    public Vector2[] WorldCorners
    {
        get
        {
            var (rect, matrix) = (LocalRect, LocalToWorld);
            return
            [
                Vector2.Transform(new Vector2(rect.X, rect.Y), matrix),
                Vector2.Transform(new Vector2(rect.X, rect.YMax), matrix),
                Vector2.Transform(new Vector2(rect.XMax, rect.YMax), matrix),
                Vector2.Transform(new Vector2(rect.XMax, rect.Y), matrix),
            ];
        }
    }

    /// <summary>The smallest upright rectangle around the element in world space.</summary>
    public Rect WorldRect => Rect.Around(WorldCorners);

    public Vector2 WorldScale => (ParentElement?.WorldScale ?? Vector2.One) * scale;

    /// <summary>A place in world space as <see cref="LocalRect"/> counts it; null while the element is squeezed flat.</summary>
    public Vector2? ToLocal(Vector2 world) =>
        Matrix3x2.Invert(LocalToWorld, out var worldToLocal) ? Vector2.Transform(world, worldToLocal) : null;

    public bool ContainsWorldPoint(Vector2 world) => ToLocal(world) is { } local && Covers(local);

    /// <summary>Whether a place in the element's own space belongs to it: for those that aren't rectangles.</summary>
    protected virtual bool Covers(Vector2 local) => LocalRect.Contains(local);

    protected override void OnStructureChanged()
    {
        InvalidateLayout();
        base.OnStructureChanged();
    }

    private Vector2 PivotInParent()
    {
        var outer = ParentElement?.LocalRect ?? ScreenRect();
        if (Slot is { } given)
            return new Vector2(outer.X + given.X + place.Pivot.X * given.Width,
                outer.YMax - given.Y - (1 - place.Pivot.Y) * given.Height) + place.Position;
        var anchor = place.AnchorMin + (place.AnchorMax - place.AnchorMin) * place.Pivot;
        return outer.Position + anchor * outer.Size + place.Position;
    }

    private Rect ScreenRect()
    {
        var size = Stage?.CanvasSize ?? Vector2.Zero;
        return new Rect(-size.X / 2, -size.Y / 2, size.X, size.Y);
    }
}
