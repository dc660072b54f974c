using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Game.Account;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Rewards;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Rewards.Levels;

/// <summary>A new level: the bar fills, the number rolls on, and then it says what the level has brought and what it opens.</summary>
public sealed class ManagerLevelUpPopup : RewardPopup
{
    private const float SecondsToFill = 0.6f;
    private const float SecondsToRoll = 1.2f;

    private readonly Meter progress = new(26);
    private readonly RollingNumber number;
    private readonly Rays rays = new();
    private readonly Burst dust = new() { Color = 0xFFFFFFFF, Sinking = 30 };
    private readonly Column texts;

    public ManagerLevelUpPopup(int level, Goods reward)
    {
        Reward = reward;
        number = new RollingNumber(level - 1, level) { Place = Place.Center(400, RollingNumber.Height) };
        var openings = LevelOpenings.Of(level);
        var row = new RewardRow { Goods = reward };
        Source = row;
        texts = new Column(18, horizontal: Align.Center)
        {
            Opacity = 0,
            Children =
            [
                new Label { Text = Localize("manager_reached_level", level), Style = Lettering.Title, Wraps = true, TextAlign = Align.Center },
                row,
                new Label
                {
                    Text = openings.Text, Style = Lettering.Medium with { Color = Ink.Green }, Wraps = true, TextAlign = Align.Center,
                    Active = openings.Text.Length > 0,
                },
                new Row(12) { Children = [.. openings.Pictures], Active = openings.Pictures.Length > 0 },
            ],
        };
        Frame = new PopupFrame(Localize("congrats", UserManager.Instance.ClubData!.ManagerName))
        {
            Body =
            [
                new Panel { Fill = Surface.Banner, Radius = 20, Height = 300, ClipsChildren = true, Children = [rays, dust, number] },
                progress,
                texts,
            ],
            Foot = [new ShareButton(FacebookShareId.ManagerLevelUp), new Gap(), new TextButton(Localize("ok"), Dismiss)],
        };
    }

    public override void Activate()
    {
        base.Activate();
        Animate(SecondsToFill, filled => progress.Value = filled, EaseType.easeInOutSine, end: () =>
        {
            SoundManager.Instance.Play("congrat");
            number.Roll(SecondsToRoll);
            After(SecondsToRoll * 0.6f, ShowTextAndDust);
        });
    }

    private void ShowTextAndDust()
    {
        rays.IsOn = true;
        dust.PlayOnce();
        texts.Animate(0.4f, shown => (texts.Opacity, texts.Scale) = (shown, new(1.3f - 0.3f * shown)), EaseType.easeOutExpo);
    }
}
