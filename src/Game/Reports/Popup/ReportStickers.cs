using Quendrix.Engine.Layout;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Reports;
using Quendrix.Model.Rewards;

namespace Quendrix.Game.Reports.Popup;

/// <summary>What a match has moved of the manager's achievements, the nearest to its goal first. A button turns to those that find no room.</summary>
internal sealed class ReportStickers : Row
{
    private const int Shown = 4;

    private readonly (ReportAchievement Progress, AchievementData Achievement)[] moved;
    private int first;

    public ReportStickers(IEnumerable<ReportAchievement> achievements) : base(14, vertical: Align.Stretch)
    {
        Height = ReportStickerPregressNode.NodeHeight;
        moved =
        [
            .. from progress in achievements
               orderby (float)progress.Progress / progress.Target descending
               let achievement = DataManager.Instance.Achievements.Find(known => known.ID == progress.AchievementID)
               where achievement is not null
               select (progress, achievement),
        ];
        Show();
    }

    public bool IsEmpty => moved.Length == 0;

    private void Show()
    {
        this.DestroyChildren();
        var shown = moved.Skip(first).Take(Shown).ToArray();
        foreach (var (progress, achievement) in shown) Add(new ReportStickerPregressNode(progress, achievement));
        // The last ones are as wide as the others.
        for (var free = shown.Length; free < Math.Min(Shown, moved.Length); free++) Add(new Element { Width = 0, Grow = 1 });
        if (moved.Length <= Shown) return;
        var rest = moved.Length - first - shown.Length;
        var text = rest > 0 ? Localize("more_achievements", rest) : Localize("first_achievements");
        Add(new TextButton(text, Turn) { Weight = ButtonWeight.Outlined, Width = 128 });
    }

    private void Turn()
    {
        first = first + Shown < moved.Length ? first + Shown : 0;
        Show();
    }
}
