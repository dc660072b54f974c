using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Hints;

namespace Quendrix.Game.Ui.Style;

/// <summary>So much of something: its icon and a number. It tells newcomers what the icon means.</summary>
public sealed class Amount : Panel, IExplained
{
    private static readonly RowFlow Plain = new() { Spacing = 8 };
    private static readonly RowFlow InPurse = Plain with { Padding = new Insets(8, 0, 14, 0) };

    private readonly Image icon = new();
    private readonly Label label = new() { SmallestSize = Lettering.Smallest };
    private bool isPrice;

    public Amount(UIManager.IconType type, string text = "")
    {
        (Flow, CatchesPointer) = (Plain, false);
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

    /// <summary>It is the price on such a button. Coins can't be seen on gold, so there they lie on dark ground, as in the top bar.</summary>
    internal ButtonWeight Button
    {
        set
        {
            var isGolden = value == ButtonWeight.Gold;
            (Flow, Height, Radius, Fill) = isGolden ? (InPurse, 42, 21, value.TextColor) : (Plain, float.NaN, 0, Fill.None);
            Style = Lettering.Strong with { Color = isGolden ? Ink.White : value.TextColor };
            isPrice = true;
        }
    }

    /// <summary>Names get shorter, prices don't.</summary>
    protected override bool CanBeNarrower => !isPrice && base.CanBeNarrower;

    public Element Explain() => HintBubble.Text(Localize($"amount_{Type}".ToLowerInvariant()));
}
