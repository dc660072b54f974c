using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Shops;

/// <summary>Wishes a happy new year. There is nothing to buy.</summary>
public sealed class NewYearPopup : BasePopup
{
    private readonly Confetti confetti = new();

    internal NewYearPopup(SpecialPackAsset asset)
    {
        Frame = new PopupFrame(Localize("new_year_popup_title"))
        {
            Body =
            [
                new Column(20, horizontal: Align.Center)
                {
                    Children =
                    [
                        new Image { Width = 200, Height = 200, SpriteName = asset.Picture },
                        new Label { Text = asset.Detail, Style = Lettering.Medium, Wraps = true, TextAlign = Align.Center },
                    ],
                },
            ],
            Foot = [new Gap(), new TextButton(Localize("ok"), Dismiss)],
        };
        Content.Add(confetti);
    }

    public override void Activate()
    {
        base.Activate();
        confetti.PlayOnce();
    }
}
