using Quendrix.Engine;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using SkiaSharp;

namespace Quendrix.Game.Ui.Popups;

/// <summary>
/// A popup over the page: a dark overlay and a content panel that grows in and shrinks away. It is kept after closing and shown again.
/// </summary>
public abstract class BasePopup : Element, IPressHandler
{
    private const float AnimationSeconds = 0.25f;

    private readonly Panel overlay;

    protected BasePopup()
    {
        Place = Place.Fill;
        HoldsFocus = true;
        Add(overlay = new Panel { Name = "BlackOverlay", Place = Place.Fill, Fill = SKColors.Black.WithAlpha(153) });
        Content = Add(new Element { Name = "Content", Place = Place.Fill });
    }

    /// <summary>Open, or still closing.</summary>
    public bool popupActive { get; private set; }

    /// <summary>A close was asked for.</summary>
    public bool isClose { get; private set; }

    /// <summary>A press beside the content closes the popup.</summary>
    public bool isClickOverlayToclose { get; set; } = true;

    /// <summary>Holds the popup's panel.</summary>
    protected Element Content { get; }

    public virtual void Activate()
    {
        if (popupActive && !isClose)
        {
            Log.Error("BasePopup: trying to call Activate() again while popup is already active. " +
                $"This can cause unexpected behavior, popup name: {Name}");
            return;
        }
        (popupActive, isClose) = (true, false);
        Active = true;
        Animate(AnimationSeconds, ShowAt, EaseType.easeOutCubic, property: "popup");
    }

    public virtual void Deactivate()
    {
        if (!popupActive || isClose)
        {
            Log.Error("BasePopup: trying to call Deactivate() again while popup is already inactive. " +
                $"This can cause unexpected behavior, popup name: {Name}");
            return;
        }
        isClose = true;
        Animate(AnimationSeconds, progress => ShowAt(1 - progress), EaseType.easeOutCubic, end: Hide, property: "popup");
    }

    public void Pressed(PointerEvent pointer)
    {
        if (isClickOverlayToclose && pointer.Target == overlay && !isClose) Deactivate();
    }

    public void Released(PointerEvent pointer)
    {
    }

    private void ShowAt(float progress)
    {
        Opacity = progress;
        Content.Scale = new System.Numerics.Vector2(0.92f + 0.08f * progress);
    }

    private void Hide()
    {
        popupActive = false;
        Active = false;
    }
}
