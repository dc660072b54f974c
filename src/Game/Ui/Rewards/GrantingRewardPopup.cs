using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Ui.Rewards;

/// <summary>A prize that the manager's alliance has won for him: by its place in the league, or a cap for one of its best players.</summary>
public sealed class GrantingRewardPopup : RewardPopup
{
    private readonly Confetti confetti = new();

    private GrantingRewardPopup(string title, string picture, string count, Goods prize)
    {
        Reward = prize;
        var row = new RewardRow { Goods = prize };
        Source = row;
        Frame = new PopupFrame(title)
        {
            Body =
            [
                new Panel
                {
                    Fill = Surface.Banner, Radius = 20, Height = 340,
                    Children =
                    [
                        new Rays { IsOn = true }, new Image { Place = Place.Center(200, 200), SpriteName = picture },
                        new Label { Place = Place.Center(200, 60, 190, -70), Text = count, Style = Lettering.Banner },
                    ],
                },
                prize == default ? new Label { Text = Localize("league_no_reward"), Style = Lettering.Medium, Wraps = true, TextAlign = Align.Center } : row,
            ],
            Foot = [new Gap(), new TextButton(Localize("ok"), Dismiss)],
        };
        Content.Add(confetti);
    }

    /// <param name="rank">From 1.</param>
    public static GrantingRewardPopup ForLeague(int rank, Goods prize) =>
        new(Localize("alliance_league_reward_title", rank.FormatNumberToRank()), rank switch { 1 => "trophy", 2 => "medal_2", 3 => "medal_3", _ => "medal" }, "", prize);

    /// <param name="isOrange">For runs; else a purple one, for wickets.</param>
    public static GrantingRewardPopup ForHats(bool isOrange, int hats, Goods prize) =>
        new(Localize(isOrange ? "orange_trophy_title" : "purple_trophy_title"), isOrange ? "hat_orange" : "hat_purple", hats > 1 ? $"× {hats}" : "", prize);

    public override void Activate()
    {
        base.Activate();
        SoundManager.Instance.Play("congrat");
        confetti.PlayOnce();
    }
}
