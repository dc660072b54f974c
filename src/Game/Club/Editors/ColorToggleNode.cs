/*
 * Makes a round button in its colour, with a mark in the middle that Show turns into a check if
 * the colour is chosen here, or a cross if it is taken.
 */
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Club.Drawing;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Club.Editors;

/// <summary>A colour to choose.</summary>
internal sealed class ColorToggleNode : Button
{
    public const float Side = 74;

    private readonly Image mark = new() { Place = Place.Center(42, 42) };

    /// <param name="color">As #rrggbb.</param>
    public ColorToggleNode(string color, Action choose)
    {
        Color = color;
        Name = color;
        Look = new PanelLook { Fill = Shade.Parse(color), Radius = Side / 2, BorderColor = Surface.Track, BorderWidth = 3 };
        // For example, #2e7d4f has a lightness of about 96, below 128, so its mark is white.
        mark.Tint = Shade.IsDark(Shade.Parse(color)) ? Ink.White : Ink.Dark;
        Clicked.Add(choose);
        Add(mark);
    }

    public string Color { get; }

    /// <param name="isTaken">The other colour is this one.</param>
    public void Show(bool isChosen, bool isTaken)
    {
        (BorderColor, BorderWidth) = isChosen ? (Surface.Green, 7) : (Surface.Track, 3);
        // A chosen swatch stays clickable; only a taken one is barred.
        Interactable = !isTaken;
        mark.Active = isChosen || isTaken;
        mark.SpriteName = isChosen ? "check" : "close";
    }
}
