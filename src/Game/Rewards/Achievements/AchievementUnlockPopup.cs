using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Game.Account;
using Quendrix.Game.Club;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Rewards;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Rewards.Achievements;

/// <summary>A new achievement, with its sticker and its tokens.</summary>
public sealed class AchievementUnlockPopup : RewardPopup
{
    private readonly Burst sparks = new();

    public AchievementUnlockPopup(AchievementData achievement)
    {
        Reward = new Goods { Tokens = achievement.Reward };
        var tokens = new Amount(UIManager.IconType.Token, achievement.Reward) { Style = Lettering.Title };
        Source = tokens;
        Frame = new PopupFrame(Localize("achievement_unlocked"))
        {
            Body =
            [
                new Panel
                {
                    Fill = Surface.Banner, Radius = 20, Height = 320,
                    Children = [new Rays { IsOn = true }, sparks, new StickerImage(230, achievement.ID) { Place = Place.Center(230, 230) }],
                },
                new Label { Text = Localize(achievement.Name), Style = Lettering.Title, TextAlign = Align.Center, Wraps = true },
                new Label { Text = Localize(achievement.Description), Style = Lettering.Body with { Color = Ink.Soft }, TextAlign = Align.Center, Wraps = true },
                new Row(18, align: Align.Center) { Children = [new Label { Text = Localize("achievement_gift"), Style = Lettering.Medium }, tokens] },
            ],
            Foot =
            [
                new TextButton(Localize("club_achievements_button"), GoToAchievementPage) { Weight = ButtonWeight.Outlined }, new Gap(),
                new ShareButton(FacebookShareId.GetAchievementShareId(achievement.ID)),
                new TextButton(Localize("ok"), Dismiss),
            ],
        };
    }

    public override void Activate()
    {
        base.Activate();
        SoundManager.Instance.Play("congrat");
        sparks.PlayOnce();
    }

    private void GoToAchievementPage()
    {
        Dismiss();
        IPageMenu.Current!.OpenPage(Page.Achievements);
    }
}
