using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Shops;

namespace Quendrix.Game.Shops;

/// <summary>A special pack in the shop.</summary>
internal sealed class SpecialPackNode : Panel
{
    public SpecialPackNode(SpecialOffer offer)
    {
        (Width, Grow, Fill, Radius, Shadow) = (0, 1, offer.Asset.Ground, 20, Surface.CardShadow);
        Flow = new ColumnFlow { Spacing = 14, Padding = new Insets(28, 24), Horizontal = Align.Center, Vertical = Align.Center };
        Children =
        [
            new Image { Width = 170, Height = 170, SpriteName = offer.Asset.Picture },
            new Row(14)
            {
                Children =
                [
                    new Label { Text = offer.Asset.Title, Style = Lettering.Title with { Color = Ink.White }, SmallestSize = Lettering.Smallest },
                    new PercentOffBadge(offer),
                ],
            },
            new RewardRow(18) { Style = Lettering.Strong with { Color = Ink.White }, Goods = offer.Pack.GetGoods() },
            new Column(4, horizontal: Align.Center)
            {
                Children =
                [
                    new PackCountdown(offer.Pack) { Style = Lettering.Body with { Color = Ink.White } },
                    new Row(16)
                    {
                        Children =
                        [
                            MakeNote(Localize("pack_instead_of", offer.OrdinaryPrice), isShown: offer.PercentOff > 0),
                            MakeNote(Localize("avaliable_x_per_y", offer.Available, offer.Pack.BuyLimit), isShown: offer.Pack.BuyLimit > 1),
                        ],
                    },
                ],
            },
            offer.Price > 0
                ? new TextButton(Localize("more_details"), () => SpecialPacksPopup.Open(offer.Pack))
                {
                    Weight = ButtonWeight.Gold, Cost = new Amount(UIManager.IconType.Token, offer.Price),
                }
                : new TextButton(Localize("more_details"), () => SpecialPacksPopup.Open(offer.Pack)) { Weight = ButtonWeight.Gold },
        ];
    }

    private static Label MakeNote(string text, bool isShown) =>
        new() { Text = text, Style = Lettering.Note with { Color = Ink.White }, Active = isShown };
}
