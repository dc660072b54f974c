/*
 * Asks whether to sell for the given tokens, and runs the caller's action when the manager agrees;
 * cancelling just dismisses the popup.
 */
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Club.Items;

/// <summary>Asks before something is sold for tokens.</summary>
public sealed class SellPopup : BasePopup
{
    private readonly Action sell;

    public SellPopup(int tokens, Action sell)
    {
        this.sell = sell;
        Frame = new PopupFrame(Localize("sell"))
        {
            Body = [new Label { Text = Localize("Do_you_want_to_sell_item"), Style = Lettering.Body, Wraps = true }],
            Foot =
            [
                new Gap(), new TextButton(Localize("cancel"), Dismiss) { Weight = ButtonWeight.Outlined },
                new TextButton(Localize("sell_now"), Sell) { Cost = new Amount(IconType.Token, tokens) },
            ],
        };
    }

    private void Sell()
    {
        // A press that arrives when the popup is no longer open is dropped, so that it can't sell
        // a second time.
        if (!IsOpen) return;
        Deactivate();
        sell();
    }
}
