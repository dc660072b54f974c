using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Ui.Hints;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Reports;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Reports.Popup;

/// <summary>How far a match has brought an achievement: its bar fills, and a sticker that was won gets its colours.</summary>
internal sealed class ReportStickerPregressNode : Panel, IExplained
{
    public const float NodeHeight = 136;
    private const float SecondsBeforeFilling = 0.3f;

    private readonly ReportAchievement progress;
    private readonly AchievementData achievement;
    private readonly Rays rays = new();
    private readonly StickerImage sticker;
    private readonly Label progessBarText = new() { Style = Lettering.Small, SmallestSize = Lettering.Smallest };
    private readonly Meter progessBar = new(14);

    public ReportStickerPregressNode(ReportAchievement progress, AchievementData achievement)
    {
        (this.progress, this.achievement) = (progress, achievement);
        (Width, Grow, Fill, Radius, BorderColor) = (0, 1, Surface.Head, 18, Ink.Gold);
        Flow = new RowFlow { Spacing = 12, Padding = new Insets(12, 0, 16, 0) };
        var gain = progress.Progress - progress.BeforeMatch;
        Children =
        [
            new Element { Width = 96, Height = 96, Children = [rays, sticker = new StickerImage(96, achievement.ID) { Place = Place.Fill }] },
            new Column(6)
            {
                Width = 0, Grow = 1,
                Children =
                [
                    new Label
                    {
                        Text = Localize(achievement.Name), Style = Lettering.Strong with { Size = 22, LineHeight = 0.9f }, SmallestSize = Lettering.Smallest,
                        Wraps = true, MaxLines = 2,
                    },
                    progessBar,
                    new Row
                    {
                        Children =
                        [
                            progessBarText, new Gap(),
                            new Label { Text = gain > 0 ? $"+{gain}" : "", Style = Lettering.Small with { Color = Ink.Green, Weight = FontWeight.Bold } },
                        ],
                    },
                ],
            },
        ];
        UpdateUI(progress.BeforeMatch);
    }

    public Element Explain() => HintBubble.Text($"{Localize(achievement.Name)}: {Localize(achievement.Description)}");

    protected override void OnShown()
    {
        base.OnShown();
        Animate(1, filled => UpdateUI(float.Lerp(progress.BeforeMatch, progress.Progress, filled)), EaseType.easeInOutExpo, SecondsBeforeFilling);
    }

    private void UpdateUI(float value)
    {
        var isUnlock = value >= progress.Target;
        progessBar.Value = value / progress.Target;
        progessBarText.Text = isUnlock ? Localize("achievement_won") : $"{(int)value}/{progress.Target}";
        (sticker.Grey, rays.IsOn, BorderWidth) = (!isUnlock, isUnlock, isUnlock ? 4 : 0);
    }
}
