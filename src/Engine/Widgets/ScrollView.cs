using System.Numerics;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;

namespace Quendrix.Engine.Widgets;

/// <summary>
/// Shows a part of contents that are larger than it is, and moves them by drag, wheel, keys, bar or code. Let go in motion they glide on,
/// and pulled too far they come back softly. What it can't use of a drag or the wheel goes to the next view around it.
/// </summary>
public partial class ScrollView : Element, IDragHandler, IWheelHandler, IEachFrame
{
    /// <summary>Less is the rounding of long contents, which mustn't cost a picture.</summary>
    private const float SmallestMove = 0.01f;

    private const float SmallestRange = 0.5f;

    private readonly ScrollFades fades;
    private readonly ScrollBar horizontalBar;
    private readonly ScrollBar verticalBar;
    private Vector2 contentSize;

    public ScrollView()
    {
        ClipsChildren = CatchesPointer = true;
        Content = new Element();
        fades = Add(new ScrollFades(this));
        horizontalBar = Add(new ScrollBar(this, isVertical: false));
        verticalBar = Add(new ScrollBar(this, isVertical: true));
    }

    /// <summary>
    /// What is scrolled. It keeps its size along the way, fills the view across it, and hangs from the upper left corner.
    /// Contents that are replaced are hidden, and can be set again.
    /// </summary>
    public Element Content
    {
        get;
        set
        {
            if (field == value) return;
            if (field is not null) field.Active = false;
            contentSize = value.Size;
            field = Add(value);
            (field.Index, field.Active, field.LiesOnPixels, field.Position) = (0, true, true, Vector2.Zero);
            PlaceContent();
        }
    }

    public bool Horizontal
    {
        get;
        set
        {
            field = value;
            PlaceContent();
        }
    }

    public bool Vertical
    {
        get;
        set
        {
            field = value;
            PlaceContent();
        }
    } = true;

    /// <summary>The player can't scroll it: pointer and wheel go to what is around it.</summary>
    public bool IsLocked { get; set; }

    public bool ShowsBars { get; set; } = true;

    /// <summary>The edges beyond which there is more fade into the ground: for strips, which have no room for a bar.</summary>
    public bool FadesEdges { get; set; }

    /// <summary>Told once a frame when the contents moved or changed their size, with the horizontal and the vertical position.</summary>
    public Handlers<Action<Vector2>> Scrolled { get; } = [];

    /// <summary>0 at the left end, 1 at the right one; outside of that while the contents are pulled too far.</summary>
    public float HorizontalPosition
    {
        get => Range.X > 0 ? Offset.X / Range.X : 0;
        set => Offset = Offset with { X = value * Range.X };
    }

    /// <summary>1 at the top, 0 at the bottom; outside of that while the contents are pulled too far.</summary>
    public float VerticalPosition
    {
        get => Range.Y > 0 ? 1 - Offset.Y / Range.Y : 1;
        set => Offset = Offset with { Y = (1 - value) * Range.Y };
    }

    /// <summary>How far it is scrolled, in UI units to the right and down.</summary>
    public Vector2 Offset
    {
        get
        {
            var (view, content) = (LocalRect, ContentRect);
            return new Vector2(view.X - content.X, content.YMax - view.YMax);
        }
        set
        {
            var change = value - Offset;
            if (change.Length() < SmallestMove) return;
            Content.Position += new Vector2(-change.X, change.Y);
            OnScrolled();
        }
    }

    /// <summary>The offset at the far ends: as much as can't be seen at once.</summary>
    public Vector2 Range
    {
        get
        {
            var hidden = ContentRect.Size - LocalRect.Size;
            return new Vector2(hidden.X < SmallestRange ? 0 : hidden.X, hidden.Y < SmallestRange ? 0 : hidden.Y);
        }
    }

    /// <summary>The contents' place, as large as the view at least: smaller ones stay where their pivot puts them.</summary>
    private Rect ContentRect
    {
        get
        {
            var (view, content) = (LocalRect, Content.RectInParent);
            var spare = Vector2.Max(Vector2.Zero, view.Size - content.Size);
            var corner = content.Position - spare * Content.Pivot;
            return new Rect(corner.X, corner.Y, content.Width + spare.X, content.Height + spare.Y);
        }
    }

    /// <summary>Scrolls just as far as is needed to see all of an element.</summary>
    public void Show(Element element)
    {
        var (view, wanted) = (WorldRect, element.WorldRect);
        var right = Math.Max(0, wanted.XMax - view.XMax) + Math.Min(0, wanted.X - view.X);
        var up = Math.Min(0, wanted.Y - view.Y) + Math.Max(0, wanted.YMax - view.YMax);
        GlideBy(new Vector2(right, -up) / WorldScale);
    }

    protected override bool IsLayered => fades.Painted;

    /// <summary>Inside the call that moved the contents.</summary>
    protected virtual void OnScrolled()
    {
    }

    private void PlaceContent()
    {
        var start = (Horizontal, Vertical) switch
        {
            (false, _) => Place.Top(contentSize.Y),
            (true, false) => Place.Left(contentSize.X),
            _ => Place.TopLeft(0, 0, contentSize.X, contentSize.Y),
        };
        Content.Place = start with { Position = Content.Position };
    }
}
