using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;

namespace Quendrix.Game.Ui.Style;

/// <summary>A tick before a text.</summary>
public sealed class CheckBox : Toggle
{
    private static readonly PanelLook On = new() { Fill = Surface.Green, Radius = 10 };
    private static readonly PanelLook Off = new() { Fill = Surface.Head, Radius = 10, BorderColor = Ink.NoStar, BorderWidth = 3 };

    private readonly Panel box = new() { Size = new Vector2(40), Look = Off };
    private readonly Image tick = new() { Place = Place.Center(28, 28), SpriteName = "check", Active = false };

    public CheckBox(string text)
    {
        Height = 56;
        Radius = 10;
        Flow = new RowFlow { Spacing = 14 };
        box.Add(tick);
        Add(box);
        Add(new Label { Text = text, Style = Lettering.Body });
    }

    protected override void ShowState()
    {
        base.ShowState();
        box.Look = IsOn ? On : Off;
        tick.Active = IsOn;
    }
}
