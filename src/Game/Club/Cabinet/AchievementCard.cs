using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Club.Cabinet;

/// <summary>How many achievements the manager has, and which one is near.</summary>
internal sealed class AchievementCard : Card, IShowsModel
{
    private readonly Label next = new() { Style = Lettering.Medium with { Size = 24 }, SmallestSize = Lettering.Smallest, Width = 0, Grow = 1 };
    private readonly Label count = new() { Style = Lettering.Strong with { Size = 24 } };
    private readonly Meter meter = new(18);

    public AchievementCard()
    {
        Title = Localize("achievements");
        Padding = new Insets(28, 12, 28, 16);
        Spacing = 8;
        Body =
        [
            new Row(16) { Children = [next, count] }, meter, new Gap(),
            new TextButton(Localize("all_achievements"), static () => IPageMenu.Current!.OpenPage(Page.Achievements)) { Weight = ButtonWeight.Outlined },
        ];
    }

    private static UserData User => UserManager.Instance.UserData!;

    public void ShowModel()
    {
        var all = DataManager.Instance.Achievements;
        Note = Localize("achievement_count", User.TotalAchievementUnlock(all), all.Count);
        var nearest = all.Where(static achievement => achievement.Track && !User.Achievements.ContainsKey(achievement.ID)).MaxBy(ShareOf);
        (next.Text, count.Text, meter.Value) = nearest is null
            ? (Localize("all_achieved"), "", 1)
            : (Localize(nearest.Description), AchievementProgress.Describe(nearest, ProgressOf(nearest)), ShareOf(nearest));
    }

    private static int ProgressOf(AchievementData achievement) =>
        Math.Min(User.AchievementProgressData.GetValueOrDefault((int)achievement.Type), achievement.Target);

    private static float ShareOf(AchievementData achievement) => (float)ProgressOf(achievement) / Math.Max(1, achievement.Target);
}
