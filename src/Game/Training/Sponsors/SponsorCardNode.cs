using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Rewards;
using Quendrix.Model.Training;

namespace Quendrix.Game.Training.Sponsors;

/// <summary>What one sponsor offers.</summary>
internal sealed class SponsorCardNode : Button
{
    private const float DealSeconds = 0.3f;

    private readonly Rays rays = new() { Place = Place.Center(380, 380, y: 40) };
    private readonly Badge badge = new(52)
    {
        Place = Place.TopRight(16, 84, float.NaN, 52), Fill = ButtonWeight.Gold.Look.Fill, TextColor = ButtonWeight.Gold.TextColor,
    };
    private readonly Label rewardAmountText = new() { Style = Lettering.Score };

    public SponsorCardNode(TrainingReward reward, Sponsor sponsor, Action<SponsorCardNode> pick)
    {
        (Reward, Name) = (reward, reward.Reward);
        var icon = UIManager.IconOf(Enum.Parse<InAppItemType>(reward.Reward));
        (Width, Grow) = (0, 1);
        Look = ButtonWeight.Outlined.Look with { BorderColor = Ink.Gold, Radius = 22 };
        Clicked.Add(() => pick(this));
        Children =
        [
            rays,
            new Column(14, new Insets(20, 24), horizontal: Align.Center)
            {
                Place = Place.Fill,
                Children =
                [
                    new Row(12)
                    {
                        Children =
                        [
                            new Image { Width = 52, Height = 52, SpriteName = sponsor.Logo },
                            new Label { Text = sponsor.Name, Style = Lettering.Note, SmallestSize = Lettering.Smallest },
                        ],
                    },
                    new Gap(),
                    new Image { Width = 150, Height = 150, SpriteName = icon.SpriteName() },
                    rewardAmountText,
                    new Label { Text = Localize($"amount_{icon}".ToLowerInvariant()), Style = Lettering.Note, Wraps = true, TextAlign = Align.Center },
                    new Gap(),
                ],
            },
            badge,
        ];
        Multiply(1);
    }

    public TrainingReward Reward { get; }

    public void Multiply(int multiplier)
    {
        (badge.Active, badge.Text) = (multiplier > 1, $"×{multiplier}");
        var amount = Reward.Amount * multiplier;
        rewardAmountText.Text = Reward.Reward == nameof(InAppItemType.Cash) ? ((decimal)amount).FormatNumberToMillions(isPositiveOnly: false) : $"{amount}";
    }

    /// <summary>It comes flying onto the table.</summary>
    public void PlayAnimation(float delay)
    {
        Opacity = 0;
        Animate(DealSeconds, progress =>
        {
            Opacity = progress;
            Position = new Vector2(0, 300 * (1 - progress));
        }, EaseType.easeOutCubic, delay);
    }

    public void ShowRay() => rays.IsOn = true;
}
