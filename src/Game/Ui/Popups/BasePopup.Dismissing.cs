using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Ui.Popups;

partial class BasePopup : IPressHandler, IKeyHandler
{
    private Element? focusedBefore;

    /// <summary>A press beside the panel closes the popup.</summary>
    public bool isClickOverlayToclose { get; set; } = true;

    /// <summary>The player can leave it without an answer.</summary>
    public bool CanBeDismissed => ClosesByPressOutside || Frame is { CloseButton.IsShown: true };

    /// <summary>A manager who presses a button twice doesn't want to answer or close what it opens.</summary>
    private bool IsNew => SecondsOpen <= PointerInput.DoubleClickSeconds;

    private bool ClosesByPressOutside => isClickOverlayToclose && UIManager.inst?.ClosesByPressOutside != false;

    /// <summary>The player has left it himself. Else something has closed it, as a match that begins.</summary>
    protected bool IsDismissed { get; private set; }

    /// <summary>The player leaves it: by its close button, by a press beside it or by Escape.</summary>
    public virtual void Dismiss()
    {
        if (!IsOpen) return;
        IsDismissed = true;
        Deactivate();
    }

    /// <summary>Goes on at once, or where something was put together that would be lost, after a question.</summary>
    public virtual void AskBefore(Action leave) => leave();

    public void Pressed(PointerEvent pointer)
    {
        if (pointer.Target == overlay && ClosesByPressOutside && !IsNew) Dismiss();
    }

    public void Released(PointerEvent pointer)
    {
    }

    /// <summary>
    /// What is read in it is scrolled, and Enter presses its main button. A popup that is closing takes all keys, so that nothing in
    /// it is done twice.
    /// </summary>
    public bool KeyPressed(KeyPress press) => isClose || Content.All<ScrollView>(includeHidden: false).Any(view => view.KeyPressed(press))
        || !IsNew && Content.First<Box>(includeHidden: false)?.KeyPressed(press) == true;

    /// <summary>Keys must not reach what lies below.</summary>
    private void TakeFocus()
    {
        focusedBefore = Stage!.Keyboard.Focused;
        Stage.Keyboard.Focus(null);
    }

    /// <summary>Another popup that has opened meanwhile gives it back when it closes.</summary>
    private void GiveFocusBack()
    {
        if (UIManager.inst?.Popups.LastOrDefault(popup => popup != this && popup.IsOpen) is { } other && focusedBefore.OrNull()?.IsBelow(other) == false)
        {
            other.focusedBefore ??= focusedBefore;
            return;
        }
        var isCovered = Stage!.Keyboard.Scope is { } scope && focusedBefore.OrNull()?.IsBelow(scope) == false;
        if (!isCovered && Stage.Keyboard.Focused is null && focusedBefore.OrNull() is { IsShown: true } before) Stage.Keyboard.Focus(before);
        focusedBefore = null;
    }
}
