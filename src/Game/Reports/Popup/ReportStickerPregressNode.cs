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
internal sealed class ReportStickerPregressNode : Column, IExplained
{
    public const float NodeHeight = 192;
    private const float NodeWidth = 150;
    private const float SecondsBeforeFilling = 0.3f;

    private readonly ReportAchievement progress;
    private readonly AchievementData achievement;
    private readonly Rays rays = new();
    private readonly StickerImage sticker;
    private readonly Label progessBarText = new() { Style = Lettering.Small, TextAlign = Align.Center };
    private readonly Label addValueText = new() { Style = Lettering.Strong with { Color = Ink.Green } };
    private readonly Meter progessBar = new(14);

    public ReportStickerPregressNode(ReportAchievement progress, AchievementData achievement) : base(6)
    {
        (this.progress, this.achievement) = (progress, achievement);
        (Width, CatchesPointer) = (NodeWidth, true);
        addValueText.Text = $"+{progress.Progress - progress.BeforeMatch}";
        Children =
        [
            new Element
            {
                Height = 130,
                Children =
                [
                    rays, sticker = new StickerImage(108, achievement.ID) { Place = Place.Center(108, 108) },
                    new Row { Place = Place.Top(30), Children = [new Gap(), addValueText] },
                ],
            },
            progessBar,
            progessBarText,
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
        (sticker.Grey, rays.IsOn) = (!isUnlock, isUnlock);
    }
}
