/*
 * Lays out a cash amount, a plus sign and a token amount in one row; Show fills in both numbers
 * and hides the parts that the price doesn't need.
 */
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Players.Widgets;

/// <summary>A price in cash, in tokens, or in both together.</summary>
public sealed class JointPrice : Row
{
    private readonly Amount cash = new(UIManager.IconType.Money);
    private readonly Label plus = new() { Text = "+", Style = Lettering.Strong };
    private readonly Amount tokens = new(UIManager.IconType.Token);

    public JointPrice() : base(12) => Children = [cash, plus, tokens];

    public void Show(decimal cash, int tokens)
    {
        (this.cash.Number, this.tokens.Number) = (cash, tokens);
        (this.cash.Active, this.tokens.Active) = (cash > 0, tokens > 0);
        // The sign only joins two visible amounts: 500 and 0 show the cash alone.
        plus.Active = cash > 0 && tokens > 0;
    }
}
