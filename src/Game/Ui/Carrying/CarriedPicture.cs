using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Ui.Carrying;

/// <summary>What is carried, as the player sees it: it hangs from the pointer, or over the place that he has reached by keys.</summary>
internal sealed class CarriedPicture : Element, IEachFrame
{
    private const float FlightSeconds = 0.2f;
    private const float NoteGap = 12;
    private const float HolderGap = 20;
    private const float TopBarHeight = 112;

    /// <summary>Over a place reached by keys it leaves something of that in sight.</summary>
    private static readonly Vector2 Lift = new(14, 22);

    private readonly Element content = new() { Place = Place.Center(float.NaN, float.NaN), Flow = new RowFlow() };
    private readonly Label note = new() { Style = Lettering.Small with { Color = Ink.White } };
    private readonly Panel bubble;
    private bool isFlying;

    public CarriedPicture()
    {
        Order = int.MaxValue;
        IgnoresPointer = MovesAlone = true;
        Active = InFlow = false;
        Place = Place.Center(0, 0);
        Add(content);
        Add(bubble = new Panel
        {
            Fill = Surface.DarkFoot, Radius = 12, Shadow = Surface.CardShadow, Active = false, Flow = new RowFlow { Padding = new Insets(16, 8) },
            Children = [note],
        });
    }

    /// <summary>The place that it hangs over; null: it follows the pointer.</summary>
    public CarrySpot? Holder { get; set; }

    /// <summary>A few words below it.</summary>
    public string Note
    {
        set
        {
            note.Text = value;
            bubble.Active = value.Length > 0;
        }
    }

    public void Show(Element picture, CarrySpot? holder)
    {
        StopTweens();
        content.DestroyChildren();
        content.Add(picture);
        (Holder, isFlying, Note) = (holder, false, "");
        Active = true;
        Follow();
    }

    /// <summary>Back where it came from, and gone.</summary>
    public void FlyTo(CarrySpot? spot)
    {
        var from = WorldPosition;
        (isFlying, Note) = (true, "");
        Animate(spot is null ? 0 : FlightSeconds, progress => WorldPosition = Vector2.Lerp(from, spot.OrNull()?.WorldRect.Center ?? from, progress),
            EaseType.easeOutCubic, end: () => Active = false);
    }

    public void EachFrame(float seconds)
    {
        if (!isFlying) Follow();
    }

    private void Follow()
    {
        WorldPosition = Holder.OrNull() is { } holder ? holder.WorldRect.Center + Lift : Stage!.Pointer.WorldPosition;
        if (bubble.Active) PlaceNote();
    }

    /// <summary>Below the picture, or above it near the lower edge, and always on the screen.</summary>
    private void PlaceNote()
    {
        var (screen, size, place) = (Stage!.CanvasSize, bubble.ActualSize, WorldPosition);
        var x = Math.Clamp(place.X, size.X / 2 - screen.X / 2, screen.X / 2 - size.X / 2) - place.X;
        if (Holder.OrNull() is { } holder)
        {
            bubble.Position = new Vector2(x, BesideHolder(holder.WorldRect, size.Y, screen.Y / 2) - place.Y);
            return;
        }
        var below = content.ActualSize.Y / 2 + NoteGap + size.Y / 2;
        var isAbove = place.Y - below - size.Y / 2 < -screen.Y / 2;
        bubble.Position = new Vector2(x, isAbove ? below : -below);
    }

    /// <summary>A place reached by keys has a frame, which the note leaves in sight: it stands above it, or below the first ones of a page.</summary>
    private static float BesideHolder(Rect holder, float height, float top)
    {
        var above = holder.YMax + HolderGap + height / 2;
        return above + height / 2 < top - TopBarHeight ? above : holder.Y - HolderGap - height / 2;
    }
}
