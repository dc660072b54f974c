using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Hints;

namespace Quendrix.Game.Ui.Style;

/// <summary>A round button with one of the line icons. Its name says what it does, for those who look for it by name.</summary>
public class IconButton : Button, IExplained
{
    private readonly Image icon;

    public IconButton(string icon, Action? click = null, float size = 60)
    {
        Name = icon;
        Size = new(size);
        Add(this.icon = new Image { Place = Place.Center(size * 0.55f, size * 0.55f) });
        Icon = icon;
        Weight = ButtonWeight.Glass;
        if (click is not null) Clicked.Add(click);
    }

    /// <summary>What it does, for those to whom the icon doesn't say it.</summary>
    public string? Hint { get; init; }

    public string Icon
    {
        set => icon.SpriteName = value;
    }

    public ButtonWeight Weight
    {
        set
        {
            Look = value.Look with { Radius = Width / 2, Lip = 0 };
            icon.Tint = value.TextColor;
        }
    }

    public Element? Explain() => Hint is null ? null : HintBubble.Text(Hint);
}
