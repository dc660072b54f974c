using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;

namespace Quendrix.Game.Ui.Style;

/// <summary>A button that says what it does. It may have an icon before its text, and what it costs behind it.</summary>
public class TextButton : Button
{
    private readonly Image icon = new() { Width = 32, Height = 32, Active = false };
    private readonly Label label = new() { SmallestSize = Lettering.Smallest, TextAlign = Align.Center, VerticalAlign = Align.Center };

    public TextButton(string text = "", Action? click = null)
    {
        Height = 60;
        Flow = new RowFlow { Spacing = 12, Padding = new Insets(28, 0), Horizontal = Align.Center };
        Add(icon);
        Add(label);
        Text = text;
        Weight = ButtonWeight.Main;
        if (click is not null) Clicked.Add(click);
    }

    public string Text
    {
        get => label.Text;
        set
        {
            label.Text = value;
            label.Active = value.Length > 0;
        }
    }

    /// <summary>One of the line icons, in the colour of the text; empty for none.</summary>
    public string Icon
    {
        set
        {
            icon.Active = value.Length > 0;
            if (icon.Active) icon.SpriteName = value;
        }
    }

    /// <summary>The price, behind the text.</summary>
    public Amount? Cost
    {
        get;
        init
        {
            field = value;
            if (value is null) return;
            Add(value).IsOutlined = true;
            value.Style = label.Style;
        }
    }

    public ButtonWeight Weight
    {
        get;
        set
        {
            field = value;
            Look = value.Look;
            label.Style = Lettering.Strong with { Color = value.TextColor };
            icon.Tint = value.TextColor;
            if (Cost is { } cost) cost.Style = label.Style;
        }
    }

    /// <summary>What stands beside it gets narrower first.</summary>
    protected override bool CanBeNarrower => false;
}
