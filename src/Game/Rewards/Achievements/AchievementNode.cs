using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Club;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Rewards.Achievements;

/// <summary>An achievement with its sticker: in colour once it is reached, and then it can be put on the club's shelf.</summary>
internal sealed class AchievementNode : Button
{
    public const float NarrowestWidth = 320;
    public const float CardHeight = 336;

    private static readonly PanelLook Plain = new() { Fill = Surface.Card, Radius = 24 };
    private static readonly PanelLook InUse = new() { Fill = Surface.Selected, Radius = 24, BorderColor = Surface.Green, BorderWidth = 4 };

    public AchievementNode(AchievementData achievement, UserData user)
    {
        var isNotified = user.Achievements.GetValueOrDefault(achievement.ID) == AchievementStatus.Notified;
        var isInUse = user.ActiveAchievementSticker.ContainsValue(achievement.ID);
        Name = achievement.Name;
        Look = isInUse ? InUse : Plain;
        CatchesPointer = isNotified;
        Flow = new ColumnFlow { Spacing = 6, Padding = new Insets(18, 16), Horizontal = Align.Center };
        Children =
        [
            new StickerImage(128, achievement.ID) { Grey = !isNotified, Opacity = isNotified ? 1 : 0.75f, CatchesPointer = false },
            new Label { Text = Localize(achievement.Name), Style = Lettering.Strong, SmallestSize = Lettering.Smallest, TextAlign = Align.Center },
            new Label
            {
                Text = Localize(achievement.Description), Style = Lettering.Small with { LineHeight = 0.85f }, Wraps = true, TextAlign = Align.Center,
                Grow = 1,
            },
            isNotified ? MakeNote(isInUse) : MakeProgress(achievement, user.AchievementProgressData.GetValueOrDefault((int)achievement.Type)),
        ];
        if (!isNotified)
            Add(new Amount(UIManager.IconType.Token, achievement.Reward) { InFlow = false, Place = Place.TopRight(18, 14, float.NaN, 36) });
        if (isNotified) Clicked.Add(() => UIManager.inst!.Show(new AchievementSettingPopup(achievement)));
    }

    private static Label MakeNote(bool isInUse) => new()
    {
        Text = Localize(isInUse ? "achievement_in_use" : "achievement_to_shelf"), Style = Lettering.Small with { Color = Ink.Green },
    };

    /// <summary>Goals that are reached in one go have no bar.</summary>
    private static Element MakeProgress(AchievementData achievement, int progress)
    {
        if (!achievement.Track) return new Element();
        var text = AchievementProgress.Describe(achievement, progress);
        return new Column(2)
        {
            Width = NarrowestWidth - 48,
            Children =
            [
                new Label { Text = text, Style = Lettering.Small, TextAlign = Align.Center },
                new Meter(16) { Value = (float)progress / achievement.Target },
            ],
        };
    }
}
