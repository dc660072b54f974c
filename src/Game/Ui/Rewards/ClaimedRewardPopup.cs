using Quendrix.Engine.Drawing;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Ui.Rewards;

/// <summary>A card with what was claimed. It leaves by itself, or after a moment by a press anywhere or any key.</summary>
public sealed class ClaimedRewardPopup : RewardPopup, IPressHandler, IKeyHandler
{
    private const float SecondsBeforeClosing = 1;
    private const float SecondsToRead = 4;

    private bool canClose;

    public ClaimedRewardPopup(Goods reward)
    {
        Reward = reward;
        Content.Add(Source = new Panel
        {
            Place = Place.Center(960, 380), Fill = Surface.Banner, Radius = 28, Shadow = Surface.PopupShadow, CatchesPointer = false,
            Children =
            [
                new Rays { IsOn = true },
                new Column(40, new Insets(40), align: Align.Center, horizontal: Align.Center)
                {
                    Place = Place.Fill,
                    Children =
                    [
                        new Label { Text = Localize("reward_claimed"), Style = Lettering.Banner, TextAlign = Align.Center },
                        new RewardRow(44) { Style = Lettering.Banner, Goods = reward },
                    ],
                },
            ],
        });
        isClickOverlayToclose = false;
    }

    public override void Activate()
    {
        base.Activate();
        SoundManager.Instance.Play("congrat");
        After(SecondsBeforeClosing, () => canClose = true);
        After(SecondsToRead, Dismiss);
    }

    void IPressHandler.Pressed(PointerEvent pointer)
    {
        if (canClose) Dismiss();
    }

    bool IKeyHandler.KeyPressed(KeyPress press)
    {
        if (canClose) Dismiss();
        return true;
    }
}
