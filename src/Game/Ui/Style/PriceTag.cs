using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;

namespace Quendrix.Game.Ui.Style;

/// <summary>What a button costs. Coins can't be seen on gold, so there they lie on dark ground, as in the top bar.</summary>
internal sealed class PriceTag : Panel
{
    private readonly Amount cost;

    public PriceTag(Amount cost)
    {
        (this.cost, Height, Radius, CatchesPointer) = (cost, 42, 21, false);
        Add(cost);
    }

    /// <summary>That of the button.</summary>
    public ButtonWeight Weight
    {
        set
        {
            var isGolden = value == ButtonWeight.Gold;
            Fill = isGolden ? value.TextColor : Fill.None;
            Flow = new RowFlow { Padding = isGolden ? new Insets(8, 0, 14, 0) : default };
            cost.Style = Lettering.Strong with { Color = isGolden ? Ink.White : value.TextColor };
        }
    }

    /// <summary>Names get shorter, prices don't.</summary>
    protected override bool CanBeNarrower => false;
}
