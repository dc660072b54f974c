using Quendrix.Model.Players;
using Quendrix.Model.Training;
using Quendrix.Server.Balance;

namespace Quendrix.Server.Players;

/// <summary>The new role or speciality that a player learns by and by, in the club's trainings.</summary>
internal static class Lessons
{
    /// <summary>Gives him what he has learnt once he has enough points.</summary>
    /// <returns>Null for a player who learns neither.</returns>
    public static AttributeGain? Learn(PlayerData player, int points)
    {
        if (player.IsTrainingRole) return LearnRole(player, points);
        return player.IsTrainingSpeciality ? LearnSpeciality(player, points) : null;
    }

    private static AttributeGain LearnRole(PlayerData player, int points)
    {
        player.RoleTrainingProgress += points;
        var gain = new AttributeGain
        {
            TrainingType = TrainingType.Role,
            AttributeName = player.CurrentRoleTraining,
            GainedPoint = points,
            IsDone = player.RoleTrainingProgress >= Trainings.Settings.MaximumRole,
        };
        if (!gain.IsDone) return gain;
        player.Role = player.CurrentRoleTraining;
        (player.IsTrainingRole, player.CurrentRoleTraining, player.RoleTrainingProgress) = (false, "", 0);
        return gain;
    }

    private static AttributeGain LearnSpeciality(PlayerData player, int points)
    {
        player.SpecialityTrainingProgress += points;
        var gain = new AttributeGain
        {
            TrainingType = TrainingType.Speciality,
            AttributeName = $"{player.CurrentSpecialityTraining}",
            GainedPoint = points,
            IsDone = player.SpecialityTrainingProgress >= Trainings.Settings.MaximumSpeciality,
        };
        if (!gain.IsDone) return gain;
        player.SpecialityID = player.CurrentSpecialityTraining;
        (player.IsTrainingSpeciality, player.CurrentSpecialityTraining, player.SpecialityTrainingProgress) = (false, Guid.Empty, 0);
        return gain;
    }
}
