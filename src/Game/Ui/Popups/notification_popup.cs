using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Routines;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Ui.Popups;

/// <summary>
/// A short note at the lower edge that goes away by itself. It stands at the upper one when the player is busy down there.
/// </summary>
public sealed class notification_popup : Panel
{
    private const float SlideSeconds = 0.25f;
    private const float Bottom = 48;

    /// <summary>Below the top bar.</summary>
    private const float Top = 136;

    /// <summary>Whoever presses something in this part of the window reads the note at the upper edge.</summary>
    private const float LowerPart = 0.3f;

    private bool isAtTop;

    private readonly Label noti_text = new() { Style = Lettering.Medium with { Color = Ink.White }, Wraps = true, MaxLines = 2, Grow = 1 };
    private readonly TextButton openButton;

    public notification_popup()
    {
        Active = false;
        Opacity = 0;
        Look = new PanelLook { Fill = Surface.Deep, Radius = 20, BorderColor = Surface.DeepEdge, BorderWidth = 2, Shadow = Surface.CardShadow };
        Flow = new RowFlow { Padding = new Insets(32, 16), Spacing = 24, Vertical = Align.Center };
        Add(noti_text);
        Add(openButton = new TextButton(Localize("show_me"), Open));
        Opened = null;
    }

    /// <summary>Where its button leads; null: it has none, and lets presses through.</summary>
    public Action? Opened
    {
        get;
        set
        {
            field = value;
            (openButton.Active, IgnoresPointer) = (value is not null, value is null);
        }
    }

    public void setText(string stext) => noti_text.Text = stext;

    /// <summary>Shows the note for a while, or sends it away.</summary>
    /// <param name="left">Runs when the time is over, but not when the note was sent away or replaced before.</param>
    public void EnableNotification(bool trigger, float seconds = 0, Action? left = null)
    {
        if (!trigger && !Active) return;
        Active = true;
        StopRoutines();
        Slide(trigger);
        if (trigger) Run(Leave(seconds, left));
    }

    private void Open()
    {
        EnableNotification(false);
        Opened?.Invoke();
    }

    private IEnumerator<Wait> Leave(float seconds, Action? left)
    {
        yield return Wait.Seconds(seconds);
        Slide(isShown: false);
        left?.Invoke();
    }

    private void Slide(bool isShown)
    {
        var from = Opacity;
        if (isShown)
        {
            isAtTop = Stage!.Pointer.Position.Y < Stage.PixelSize.Y * LowerPart;
            Place = Place.At(0.5f, isAtTop ? 1 : 0, Math.Min(1000, ContentWidth), float.NaN);
        }
        Animate(SlideSeconds, progress => ShowAt(float.Lerp(from, isShown ? 1 : 0, progress)), EaseType.easeOutCubic,
            end: () => Active = isShown, property: nameof(Slide));
    }

    private void ShowAt(float progress)
    {
        Opacity = progress;
        Position = new(0, (isAtTop ? -Top : Bottom) * progress);
    }
}
