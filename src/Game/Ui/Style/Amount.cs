using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Hints;

namespace Quendrix.Game.Ui.Style;

/// <summary>So much of something: its icon and a number. It tells newcomers what the icon means.</summary>
public sealed class Amount : Row, IExplained
{
    private readonly Image icon = new();
    private readonly Label label = new() { SmallestSize = Lettering.Smallest };

    public Amount(UIManager.IconType type, string text = "") : base(spacing: 8)
    {
        Add(icon);
        Add(label);
        Style = Lettering.Strong;
        Type = type;
        Text = text;
    }

    public Amount(UIManager.IconType type, decimal number) : this(type) => Number = number;

    public UIManager.IconType Type
    {
        get;
        set
        {
            field = value;
            icon.SpriteName = value.SpriteName();
        }
    }

    public decimal Number
    {
        set => Text = Type.Format(value);
    }

    public string Text
    {
        get => label.Text;
        set => label.Text = value;
    }

    /// <summary>The icon is as large as the letters ask for.</summary>
    public TextStyle Style
    {
        get => label.Style;
        set
        {
            label.Style = value;
            icon.Size = new(value.Size * 1.3f);
        }
    }

    public Element Explain() => HintBubble.Text(Localize($"amount_{Type}".ToLowerInvariant()));
}
