/*
 * Shows a state that others set through IsOn; the state is kept in the mark's Active and nowhere
 * else. Neither box nor mark catches the pointer.
 */
using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;

namespace Quendrix.Game.Ui.Style;

/// <summary>A small box with a tick or without.</summary>
public sealed class Tick : Panel
{
    private static readonly PanelLook On = new() { Fill = Surface.Green, Radius = 10 };
    private static readonly PanelLook Off = new() { Fill = Surface.Head, Radius = 10, BorderColor = Ink.NoStar, BorderWidth = 3 };

    private readonly Image mark = new() { Place = Place.Center(28, 28), SpriteName = "check", CatchesPointer = false };

    public Tick()
    {
        Size = new Vector2(40);
        CatchesPointer = false;
        Add(mark);
        // Runs the setter, so that the mark is hidden and the Off look is there from the start.
        IsOn = false;
    }

    public bool IsOn
    {
        get => mark.Active;
        set
        {
            mark.Active = value;
            Look = value ? On : Off;
        }
    }
}
