using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;
using Quendrix.Model.Training;

namespace Quendrix.Game.Training.Report;

/// <summary>How far a player is with his new role or speciality, and how much of that is new.</summary>
internal sealed class LessonProgress : Row
{
    public LessonProgress(PlayerData player, IEnumerable<AttributeGain> gains) : base(14)
    {
        var settings = DataManager.Instance.TrainingSettings;
        var (progress, most) = player.IsTrainingRole
            ? (player.RoleTrainingProgress, settings.MaximumRole)
            : (player.SpecialityTrainingProgress, settings.MaximumSpeciality);
        var gained = gains.Where(static gain => gain.TrainingType != TrainingType.None).Sum(static gain => gain.GainedPoint);
        Add(new Meter(14) { Value = (float)progress / most, Grow = 1 });
        Add(new Label { Text = $"{100 * progress / most}%", Style = Lettering.Note });
        if (gained > 0)
            Add(new Label { Text = $"+{(int)(100 * gained / most)}%", Style = Lettering.Note with { Color = Ink.Green, Weight = FontWeight.Bold } });
    }
}
