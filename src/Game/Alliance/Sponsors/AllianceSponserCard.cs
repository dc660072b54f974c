using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Alliance.Sponsors;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Alliance.Sponsors;

/// <summary>A sponsor: what he gives, how often, and what he costs. A signed one shows how far the next reward is.</summary>
internal sealed class AllianceSponserCard : Panel
{
    public AllianceSponserCard(AllianceSponsorContentItem sponsor, AllianceSponsorContent content, Action<AllianceSponsorContentItem> press)
    {
        var isLocked = sponsor.UnlockedLevel > content.AllianceLevel;
        Fill = sponsor.IsCurrentlySigned ? Surface.Selected : Surface.Head;
        Radius = 18;
        Flow = new ColumnFlow { Spacing = 8, Padding = new Insets(18, 16), Horizontal = Align.Center };
        Children =
        [
            new Label { Text = sponsor.Description, Style = Lettering.Strong, Wraps = true, MaxLines = 2, TextAlign = Align.Center, SmallestSize = Lettering.Smallest },
            new RewardRow { Style = Lettering.Title, Goods = Goods.Of(sponsor.Reward.reward, sponsor.Reward.amount), Opacity = isLocked ? 0.5f : 1 },
            new Label { Text = Every(sponsor.GeneratedTime), Style = Lettering.Note, SmallestSize = Lettering.Smallest },
            new Label { Text = Localize("upkeep", PerDay(sponsor.UpKeep)), Style = Lettering.Note, SmallestSize = Lettering.Smallest },
            new Gap(),
        ];
        if (isLocked)
        {
            Add(new Badge(44) { Text = Localize("al_from_level", sponsor.UnlockedLevel), Color = Surface.Tab, TextColor = Ink.Soft });
            return;
        }
        if (sponsor.IsCurrentlySigned) ShowProgress(sponsor);
        Add(new TextButton(Localize(sponsor.IsCurrentlySigned ? "unsign" : "sign"), () => press(sponsor)) { Weight = ButtonWeight.Outlined, Height = 54 });
    }

    public static string PerDay(int upkeep) => Localize("al_per_day", ((decimal)upkeep).FormatNumberToMillions(isPositiveOnly: true));

    private static string Every(int days) => days == 1 ? Localize("al_every_day") : Localize("in_x_day", days);

    private void ShowProgress(AllianceSponsorContentItem sponsor)
    {
        var left = sponsor.GiveRewardTime - DataManager.Instance.ServerTime;
        Add(new Meter(14) { Width = 130, Value = 1 - (float)(left / TimeSpan.FromDays(sponsor.GeneratedTime)) });
        Add(new Label { Text = Localize("al_next_reward", AllianceTexts.Until(sponsor.GiveRewardTime)), Style = Lettering.Small, SmallestSize = 16 });
    }
}
