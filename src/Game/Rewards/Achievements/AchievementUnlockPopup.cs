using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Account;
using Quendrix.Game.Club;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Rewards;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Rewards.Achievements;

/// <summary>A new achievement with its sticker and its tokens, or a list of several.</summary>
public sealed class AchievementUnlockPopup : RewardPopup
{
    private const float RowHeight = 108;
    private const int MostRows = 5;

    private readonly Burst sparks = new();

    public AchievementUnlockPopup(params IReadOnlyList<AchievementData> achievements)
    {
        Reward = new Goods { Tokens = achievements.Sum(static achievement => achievement.Reward) };
        var tokens = new Amount(UIManager.IconType.Token, Reward.Tokens) { Style = Lettering.Title };
        Source = tokens;
        var isAlone = achievements.Count == 1;
        Frame = new PopupFrame(isAlone ? Localize("achievement_unlocked") : Localize("achievements_unlocked", achievements.Count))
        {
            Body =
            [
                .. isAlone ? ShowOne(achievements[0]) : [MakeList(achievements)],
                new Row(18, align: Align.Center) { Children = [new Label { Text = Localize("achievement_gift"), Style = Lettering.Medium }, tokens] },
            ],
            Foot =
            [
                new TextButton(Localize("club_achievements_button"), GoToAchievementPage) { Weight = ButtonWeight.Outlined }, new Gap(),
                new ShareButton(FacebookShareId.GetAchievementShareId(achievements[0].ID)),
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

    private static ScrollView MakeList(IReadOnlyList<AchievementData> achievements) => new()
    {
        Height = Math.Min(achievements.Count, MostRows) * RowHeight,
        Content = new Column(0, new Insets(0, 0, 28, 0)) { Children = [.. achievements.Select(MakeRow)] },
    };

    private static Row MakeRow(AchievementData achievement) => new(20)
    {
        Height = RowHeight,
        Children =
        [
            new StickerImage(92, achievement.ID),
            new Column(2)
            {
                Width = 0, Grow = 1,
                Children =
                [
                    new Label { Text = Localize(achievement.Name), Style = Lettering.Strong },
                    new Label { Text = Localize(achievement.Description), Style = Lettering.Note with { LineHeight = 0.85f }, Wraps = true },
                ],
            },
            new Amount(UIManager.IconType.Token, achievement.Reward),
        ],
    };

    private Element[] ShowOne(AchievementData achievement) =>
    [
        new Panel
        {
            Fill = Surface.Banner, Radius = 20, Height = 320,
            Children = [new Rays { IsOn = true }, sparks, new StickerImage(230, achievement.ID) { Place = Place.Center(230, 230) }],
        },
        new Label { Text = Localize(achievement.Name), Style = Lettering.Title, TextAlign = Align.Center, Wraps = true },
        new Label { Text = Localize(achievement.Description), Style = Lettering.Body with { Color = Ink.Soft }, TextAlign = Align.Center, Wraps = true },
    ];

    private void GoToAchievementPage()
    {
        Dismiss();
        IPageMenu.Current!.OpenPage(Page.Achievements);
    }
}
