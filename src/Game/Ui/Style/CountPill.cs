using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;

namespace Quendrix.Game.Ui.Style;

/// <summary>What the club has of something, on dark ground, with a plus to get more.</summary>
public sealed class CountPill : Button
{
    private readonly Amount amount;

    public CountPill(UIManager.IconType type, string text = "", Action? add = null)
    {
        Name = type.ToString();
        Look = new PanelLook { Fill = Surface.Deep, Radius = 28, BorderColor = Surface.DeepEdge, BorderWidth = 2 };
        Height = 56;
        Flow = new RowFlow { Spacing = 12, Padding = new Insets(14, 0, add is null ? 20 : 9, 0) };
        Add(amount = new Amount(type, text) { Style = Lettering.Strong with { Color = Ink.White } });
        if (add is null) return;
        Clicked.Add(add);
        Add(new Panel
        {
            Width = 36, Height = 36, Radius = 18, Fill = Surface.Green,
            Children = [new Image { Place = Place.Center(22, 22), SpriteName = "plus" }],
        });
    }

    public string Text
    {
        get => amount.Text;
        set => amount.Text = value;
    }
}
