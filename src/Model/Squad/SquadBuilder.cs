using Quendrix.Model.Players;
using Quendrix.Model.Squad.SquadValidation;

namespace Quendrix.Model.Squad;

/// <summary>Makes legal squads of 16 to 25 players.</summary>
public static class SquadBuilder
{
    /// <summary>Id, tactics, fame and ability figures stay empty.</summary>
    public static SquadData Build(IEnumerable<PlayerData> players, DateTime serverTime)
    {
        var squad = new SquadData { Players = [.. players], LastUpdatedCondition = serverTime };
        LineUpAnew(squad, serverTime);
        return squad;
    }

    /// <summary>
    /// Decides who plays, where, in which order, and who bowls. Players who share a shirt number get a free one.
    /// </summary>
    public static void LineUpAnew(SquadData squad, DateTime serverTime)
    {
        AutomatedValidationUtil.FixDuplicatedShirtNumber(squad);
        AutomatedValidationUtil.RebuildSquad(squad, serverTime);
        AutomatedValidationUtil.ValidateSquad(squad, ValidationUtil.CheckSquad(squad));
    }
}
