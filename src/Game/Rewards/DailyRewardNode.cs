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
    private readonly Rays rays = new();
    private readonly Label amount = new() { Style = Lettering.Strong };

    /// <param name="day">From 0.</param>
    /// <param name="due">The day that can be claimed now.</param>
    public DailyRewardNode(int day, DailyReward reward, int due)
    {
        (Grow, Height, Radius, Fill) = (1, 230, 18, day == due ? Surface.Selected : Surface.Head);
        if (day == due) (BorderColor, BorderWidth) = (Surface.Green, 4);
        if (day < due) Opacity = 0.5f;
        Flow = new ColumnFlow { Spacing = 12, Padding = new Insets(8, 18), Horizontal = Align.Center };
        var icon = new Image { Place = Place.Center(84, 84), SpriteName = IconOf(reward) };
        if (day < due) (icon.SpriteName, icon.Tint) = ("check", Ink.Green);
        Add(new Label { Text = Localize("reward_day", day + 1), Style = Lettering.Note });
        Add(new Element { Width = 110, Height = 96, Children = [rays, icon] });
        Add(amount);
        Reward = reward;
    }

    public DailyReward Reward
    {
        get;
        private set
        {
            field = value;
            amount.Text = value.Reward == "Cash" ? ((decimal)value.Amount).FormatNumberToMillions(isPositiveOnly: false) : $"{value.Amount}";
        }
    }

    /// <summary>It is the manager's, so many times.</summary>
    public void Celebrate(int multiplier)
    {
        Reward = Reward with { Amount = Reward.Amount * multiplier };
        rays.IsOn = true;
        Animate(0.4f, progress => Scale = new(1 + 0.12f * progress), EaseType.easeOutBack);
    }

    private static string IconOf(DailyReward reward) =>
        Enum.TryParse<InAppItemType>(reward.Reward, out var type) ? UIManager.IconOf(type).SpriteName() : "gift";
}
