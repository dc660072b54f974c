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

    /// <summary>The price, behind the text. It makes the button golden, unless that is to stand back.</summary>
    public Amount? Cost
    {
        get;
        init
        {
            field = value;
            if (value is null) return;
            Add(value);
            Flow = new RowFlow { Spacing = 10, Padding = new Insets(18, 0), Horizontal = Align.Center };
            Weight = Weight == ButtonWeight.Main ? ButtonWeight.Gold : Weight;
        }
    }

    public ButtonWeight Weight
    {
        get;
        set
        {
            field = value;
            ShowWeight();
        }
    }

    /// <summary>Its own resting looks can be read; only what rests together with its surroundings pales with them.</summary>
    protected override float ShownOpacity => Interactable ? base.ShownOpacity : Opacity;

    /// <summary>What stands beside it gets narrower first.</summary>
    protected override bool CanBeNarrower => false;

    protected override void OnInteractableChanged() => ShowWeight();

    private void ShowWeight()
    {
        var shown = Interactable ? Weight : Weight.Resting;
        Look = shown.Look;
        label.Style = Lettering.Strong with { Color = shown.TextColor };
        icon.Tint = shown.TextColor;
        Cost?.Button = shown;
    }
}
