using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Game.Account;
using Quendrix.Game.Cup.Batting;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Rewards;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Cup;

namespace Quendrix.Game.Cup.Board;

/// <summary>Celebrates a big reward of the day: first a stroke that breaks the screen, then what the club gets.</summary>
public sealed class CupDailyRewardPopup : RewardPopup, ITellsOfSuccess
{
    private readonly BatmanCustomAnimation animation;
    private readonly Confetti confetti = new();

    public Success? Success => Ui.Popups.Success.Reward;

    public CupDailyRewardPopup(DailyCupReward reward, bool isGetX2, Action closed)
    {
        Reward = reward.Goods * (isGetX2 ? 2 : 1);
        Closed = closed;
        var row = new RewardRow { Goods = Reward };
        Source = row;
        isClickOverlayToclose = false;
        Frame = new PopupFrame(Localize("new_gifts"), width: 1000)
        {
            Active = false,
            Body =
            [
                new Element
                {
                    Height = 260,
                    Children = [new Rays { Place = Place.Center(420, 420), IsOn = true }, new Image { Place = Place.Center(200, 200), SpriteName = "trophy" }],
                },
                row,
            ],
            Foot = [new ShareButton(FacebookShareId.ClaimPremiumReward), new Gap(), new TextButton(Localize("done"), Dismiss)],
        };
        if (isGetX2) Frame.Subtitle = Localize("cup_reward_doubled");
        Content.Add(confetti);
        animation = Content.Add(new BatmanCustomAnimation { OnFinished = ShowRewardPopup });
    }

    public override void Activate()
    {
        base.Activate();
        animation.StartAnimation();
    }

    private void ShowRewardPopup()
    {
        isClickOverlayToclose = true;
        Frame.Active = true;
        Frame.Animate(0.3f, progress => Frame.Scale = new(progress), EaseType.easeOutBack);
        confetti.PlayOnce();
        SoundManager.Instance.Play("congrat");
    }
}
