using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Players.Widgets;
using Quendrix.Game.Training.Report;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;
using Quendrix.Model.Training;

namespace Quendrix.Game.Training.Older;

/// <summary>What a training has brought a player, in one line: his new role or speciality, or the skills that have grown.</summary>
internal sealed class UINodePerformance : Row
{
    private const int Skills = 2;

    public UINodePerformance() : base(14) => Grow = 1;

    public void Set(PlayerData player, IReadOnlyList<AttributeGain> gains)
    {
        DestroyChildren();
        if (gains is [{ TrainingType: not TrainingType.None } lesson]) SetLesson(player, lesson);
        else Add(new Label { Text = Describe(gains), Style = Lettering.Body, SmallestSize = Lettering.Smallest });
    }

    private static string Describe(IReadOnlyList<AttributeGain> gains)
    {
        if (gains.Count == 0) return "–";
        var first = string.Join(", ", gains.Take(Skills).Select(GainText.Of));
        return gains.Count > Skills ? $"{first} {Localize("and_x_more", gains.Count - Skills)}" : first;
    }

    private void SetLesson(PlayerData player, AttributeGain lesson)
    {
        if (lesson.TrainingType == TrainingType.Role) Add(new UINodeRole()).Set(player);
        else Add(new UINodeSpec()).Set(player);
        if (player.IsTrainingRole || player.IsTrainingSpeciality) Add(new LessonProgress(player, [lesson]) { Grow = 1 });
        else Add(new Label { Text = GainText.Of(lesson), Style = Lettering.Body });
    }
}
