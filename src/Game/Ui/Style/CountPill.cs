using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Hints;

namespace Quendrix.Game.Ui.Style;

/// <summary>What the club has of something, on dark ground, with a plus to get more.</summary>
public class CountPill : Button, IExplained
{
    private readonly Amount amount;
    private readonly Panel plus = new()
    {
        Width = 36, Height = 36, Radius = 18, Fill = Surface.Green,
        Children = [new Image { Place = Place.Center(22, 22), SpriteName = "plus" }],
    };

    public CountPill(UIManager.IconType type, string text = "", Action? add = null)
    {
        Name = type.ToString();
        Look = new PanelLook { Fill = Surface.Deep, Radius = 28, BorderColor = Surface.DeepEdge, BorderWidth = 2 };
        Height = 56;
        Add(amount = new Amount(type, text) { Style = Lettering.Strong with { Color = Ink.White } });
        Add(plus);
        ShowsPlus = add is not null;
        if (add is not null) Clicked.Add(add);
    }

    public UIManager.IconType Type => amount.Type;

    public string Text
    {
        get => amount.Text;
        set => amount.Text = value;
    }

    public Element Explain() => amount.Explain();

    /// <summary>Without it the pill can be pressed just as well, and is narrower.</summary>
    public bool ShowsPlus
    {
        set
        {
            plus.Active = value;
            Flow = new RowFlow { Spacing = 12, Padding = new Insets(14, 0, value ? 9 : 20, 0) };
        }
    }
}
