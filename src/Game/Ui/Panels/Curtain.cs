using Quendrix.Engine.Drawing;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;

namespace Quendrix.Game.Ui.Panels;

/// <summary>Covers the window for a while: neither presses nor keys reach what lies below. Whoever had the focus has it again afterwards.</summary>
public abstract class Curtain : Panel, IKeyHandler
{
    private Element? focusedBefore;

    protected Curtain()
    {
        Place = Place.Fill;
        HoldsFocus = true;
    }

    public bool KeyPressed(KeyPress press) => true;

    protected override void OnShown()
    {
        base.OnShown();
        focusedBefore = Stage!.Keyboard.Focused;
        Stage.Keyboard.Focus(null);
    }

    protected override void OnHidden()
    {
        if (Stage!.Keyboard.Focused is null && focusedBefore.OrNull() is { IsShown: true } before) Stage.Keyboard.Focus(before);
        base.OnHidden();
    }
}
