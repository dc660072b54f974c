using System.Numerics;
using Quendrix.Engine;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using SkiaSharp;

namespace Quendrix.Game.Ui.Popups;

/// <summary>
/// A popup over the page: a dark overlay and a panel that grows in and shrinks away. It is made for one showing, and gone when it
/// has closed.
/// </summary>
public abstract partial class BasePopup : Element
{
    private const float AnimationSeconds = 0.25f;

    private static readonly SKColor Darkness = SKColors.Black.WithAlpha(153);

    private readonly Panel overlay = new() { Name = "BlackOverlay", Place = Place.Fill, Fill = Darkness };

    /// <summary>Counted by the game, as the time of day can be set back.</summary>
    private double openedAt;

    protected BasePopup()
    {
        Place = Place.Fill;
        HoldsFocus = true;
        Add(overlay);
        Content = Add(new Element { Name = "Content", Place = Place.Fill });
    }

    /// <summary>Open, or still closing.</summary>
    public bool popupActive { get; private set; }

    /// <summary>A close was asked for.</summary>
    public bool isClose { get; private set; }

    public bool IsOpen => popupActive && !isClose;

    public bool muteOpenCloseSound { get; init; }

    /// <summary>
    /// The player would lose something if it closed by itself: what he enters, or news that nobody tells him again. It outlasts the beginning of
    /// a match, and the game doesn't start anew before he has closed it.
    /// </summary>
    protected internal virtual bool HoldsWork => First<InputField>() is not null;

    /// <summary>
    /// It closes when a match of the club begins. So does the result of the last one, though the game doesn't start anew before it is read.
    /// </summary>
    protected internal virtual bool GivesWay => !HoldsWork;

    /// <summary>Holds the popup's panel.</summary>
    protected Element Content { get; }

    private double SecondsOpen => Stage!.GameSeconds - openedAt;

    /// <summary>False for a popup that belongs to something on the page: the rest of it stays bright.</summary>
    protected bool DarkensPage
    {
        init => overlay.Fill = value ? Darkness : default;
    }

    /// <summary>The player hasn't asked for it. What he is about to press lies below, and not in it.</summary>
    internal bool IsUnasked { get; set; }

    /// <summary>False: it opens though another of its kind is still there.</summary>
    protected internal virtual bool WaitsForOthers => true;

    /// <summary>For so long it takes the pointer but isn't seen yet.</summary>
    protected virtual float SecondsUnseen => 0;

    /// <summary>The popup's panel in the usual looks. Its close button dismisses the popup.</summary>
    protected PopupFrame Frame
    {
        get;
        init
        {
            field = Content.Add(value);
            value.CloseButton.Clicked.Add(Dismiss);
        }
    } = null!;

    /// <summary>Opens the popup.</summary>
    public virtual void Activate()
    {
        popupActive = true;
        openedAt = Stage!.GameSeconds;
        TakeFocus();
        ShowAt(0);
        Active = true;
        if (IsUnasked)
        {
            Content.IgnoresPointer = true;
            After((float)PointerInput.DoubleClickSeconds, () => Content.IgnoresPointer = isClose);
        }
        PlayFade();
        Animate(AnimationSeconds, ShowAt, EaseType.easeOutCubic, SecondsUnseen, property: nameof(popupActive));
    }

    public virtual void Deactivate()
    {
        if (!IsOpen)
        {
            Log.Error("BasePopup: trying to call Deactivate() again while popup is already inactive. " +
                $"This can cause unexpected behavior, popup name: {Name}");
            return;
        }
        isClose = true;
        // A second press must reach neither the popup again nor the page below it.
        Content.IgnoresPointer = true;
        Stage!.Keyboard.Focus(null);
        PlayFade();
        UIManager.inst?.PopupClosing.Tell(this, handler => handler(this));
        var shown = Opacity;
        Animate(shown > 0 ? AnimationSeconds : 0, progress => ShowAt(shown * (1 - progress)), EaseType.easeOutCubic, end: Hide,
            property: nameof(popupActive));
    }

    private void PlayFade()
    {
        if (!muteOpenCloseSound) SoundManager.Instance.Play("fade");
    }

    private void ShowAt(float progress)
    {
        Opacity = progress;
        Content.Scale = new Vector2(0.92f + 0.08f * progress);
    }

    private void Hide()
    {
        Active = false;
        GiveFocusBack();
        if (UserManager.HasInstance && UserManager.Instance.UserData is not null)
            Log.Info($"ClosePopup: {{ name: {Name}, timeSpent: {SecondsOpen:0.0} s }}");
        Destroy();
        UIManager.inst?.ShowNext(closed: this);
    }
}
