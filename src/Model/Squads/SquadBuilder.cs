using Quendrix.Model.Players;
using Quendrix.Model.Squads.SquadValidation;

namespace Quendrix.Model.Squads;

/// <summary>Makes legal squads.</summary>
public static class SquadBuilder
{
    /// <summary>
    /// Lines up 16 to 25 players: who plays, where, in which order, and who bowls. Players who share a shirt number get a
    /// free one. Tactics, fame and the ability figures stay empty.
    /// </summary>
    public static SquadData Build(IEnumerable<PlayerData> players, DateTime serverTime)
    {
        var squad = new SquadData { ID = Guid.NewGuid(), Players = [.. players], LastUpdatedCondition = serverTime };
        AutomatedValidationUtil.FixDuplicatedShirtNumber(squad);
        AutomatedValidationUtil.RebuildSquad(squad, serverTime);
        AutomatedValidationUtil.ValidateSquad(squad, ValidationUtil.CheckSquad(squad));
        return squad;
    }
}
