using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Rewards;

/// <summary>A day of the calendar of login rewards.</summary>
internal sealed class DailyRewardNode : Panel
{
    public new const float Height = 230;
    private const float FadeSeconds = 0.25f;

    private readonly float opacity;

    /// <param name="day">From 0.</param>
    /// <param name="isOver">It was claimed.</param>
    /// <param name="multiplier">Of a reward that a video has raised.</param>
    public DailyRewardNode(int day, DailyReward reward, bool isOver = false, int multiplier = 1)
    {
        (base.Height, Radius, Fill, BorderColor) = (Height, 18, Surface.Head, Surface.Green);
        Opacity = opacity = isOver ? 0.5f : 1;
        Reward = reward;
        Flow = new ColumnFlow { Spacing = 12, Padding = new Insets(8, 18), Horizontal = Align.Center };
        var icon = new Image { Place = Place.Center(84, 84), SpriteName = IconOf(reward) };
        if (isOver) (icon.SpriteName, icon.Tint) = ("check", Ink.Green);
        Add(new Label { Text = Localize("reward_day", day + 1), Style = Lettering.Note });
        Add(new Element { Width = 110, Height = 96, Children = [Rays, icon] });
        if (multiplier > 1)
            Add(new Badge(44)
            {
                Place = Place.TopRight(-12, -14, float.NaN, 44), InFlow = false, Text = $"×{multiplier}", Fill = ButtonWeight.Gold.Look.Fill,
                TextColor = ButtonWeight.Gold.TextColor,
            });
        Add(new Label
        {
            Text = reward.Reward == "Cash" ? ((decimal)reward.Amount).FormatNumberToMillions(isPositiveOnly: false) : $"{reward.Amount}",
            Style = Lettering.Strong,
        });
    }

    public DailyReward Reward { get; }

    public Rays Rays { get; } = new();

    public void FadeIn(float delay)
    {
        Opacity = 0;
        Animate(FadeSeconds, shown => Opacity = opacity * shown, EaseType.easeOutCubic, delay, property: nameof(Opacity));
    }

    /// <summary>It can be claimed now.</summary>
    public void LightUp(float seconds)
    {
        Fill = Surface.Selected;
        Animate(seconds, lit => (BorderWidth, Scale) = (4 * lit, new(1 + 0.08f * MathF.Sin(MathF.PI * lit))), EaseType.easeInOutSine);
    }

    private static string IconOf(DailyReward reward) =>
        Enum.TryParse<InAppItemType>(reward.Reward, out var type) ? UIManager.IconOf(type).SpriteName() : "gift";
}
