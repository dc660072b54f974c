using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Rewards;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Rewards;
using Quendrix.Model.Shops;

namespace Quendrix.Game.Shops;

/// <summary>Tells of a gift to all managers, in the words of its makers where they have some.</summary>
public sealed class CompensatePopup : RewardPopup
{
    public CompensatePopup(CompensationSingleReceivedData compensation, Goods goods)
    {
        Reward = goods;
        Source = new RewardRow { Goods = goods };
        Frame = new PopupFrame(Or(compensation.Title, "compensation_title"), width: 900)
        {
            Spacing = 26,
            Body =
            [
                new Label { Text = compensation.Message, Style = Lettering.Body, Wraps = true, Active = compensation.Message.Length > 0 },
                new Label { Text = Or(compensation.ItemMessage, "compensation_items"), Style = Lettering.Strong, Wraps = true, TextAlign = Align.Center },
                Source,
            ],
            Foot = [new Gap(), new TextButton(Localize("compensation_accept"), Dismiss)],
        };
    }

    private static string Or(string text, string key) => text.Length > 0 ? text : Localize(key);
}
