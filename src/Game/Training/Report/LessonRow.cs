using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Game.Players.Widgets;
using Quendrix.Model.Players;
using Quendrix.Model.Training;

namespace Quendrix.Game.Training.Report;

/// <summary>A player's role and speciality, and below them how far he is with a new one. What he has just got shines.</summary>
internal sealed class LessonRow : Column
{
    public LessonRow(PlayerData player, IReadOnlyCollection<AttributeGain> gains) : base(10)
    {
        var (role, speciality) = (new UINodeRole(), new UINodeSpec());
        role.Set(player);
        speciality.Set(player);
        var badges = Add(new Row(14) { Height = 44, Children = [Shine(role, IsDone(TrainingType.Role))] });
        if (speciality.Active) badges.Add(Shine(speciality, IsDone(TrainingType.Speciality)));
        if (player.IsTrainingRole || player.IsTrainingSpeciality) Add(new LessonProgress(player, gains));

        bool IsDone(TrainingType type) => gains.Any(gain => gain.TrainingType == type && gain.IsDone);
    }

    private static Element Shine(Element icon, bool isNew) =>
        new() { Flow = new RowFlow(), Children = [new Rays { IsOn = isNew, InFlow = false, Place = Place.Center(130, 130) }, icon] };
}
