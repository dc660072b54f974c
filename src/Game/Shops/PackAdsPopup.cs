using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Shops;

/// <summary>Tells of a special pack, and leads to it.</summary>
public abstract class PackAdsPopup : BasePopup
{
    private readonly SpecialOffer offer;

    private protected PackAdsPopup(SpecialOffer offer, string header)
    {
        this.offer = offer;
        Frame = new PopupFrame(offer.Asset.Title, width: 860)
        {
            Padding = default,
            Body =
            [
                new Panel
                {
                    Fill = offer.Asset.Ground, Flow = new ColumnFlow { Spacing = 16, Padding = new Insets(44, 28), Horizontal = Align.Center },
                    Children =
                    [
                        new Element
                        {
                            Width = 260, Height = 220,
                            Children = [new Rays { IsOn = true }, new Image { Place = Place.Center(160, 160), SpriteName = offer.Asset.Picture }],
                        },
                        new Label { Text = header, Style = Lettering.Page with { LineHeight = 0.9f }, Wraps = true, TextAlign = Align.Center },
                        new Row(20)
                        {
                            Children = [new PercentOffBadge(offer), new PackCountdown(offer.Pack) { Style = Lettering.Body with { Color = Ink.White } }],
                        },
                    ],
                },
            ],
            Foot =
            [
                new Gap(), new TextButton(Localize("pack_not_now"), Dismiss) { Weight = ButtonWeight.Outlined },
                new TextButton(Localize("get_the_deal"), OpenOffer) { Weight = ButtonWeight.Gold },
            ],
        };
    }

    /// <summary>The player wanted to see more.</summary>
    public bool HasLedToOffer { get; private set; }

    private void OpenOffer()
    {
        HasLedToOffer = true;
        Dismiss();
        SpecialPacksPopup.Open(offer.Pack);
    }
}
