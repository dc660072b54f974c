using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Model.Squad.SquadValidation;
using Quendrix.Server.Actions;

namespace Quendrix.Server.Players;

/// <summary>Newcomers of a club.</summary>
internal static class Signings
{
    public static void CheckRoom(SquadData squad) =>
        Refusal.If(squad.IsFull(ValidationUtil.MAX_PLAYER_IN_SQUAD), "no_space_squad");

    /// <summary>He begins on the bench, with a number that nobody wears yet.</summary>
    public static void Join(SquadData squad, PlayerData player, int leagueLevel)
    {
        squad.AddPlayer(SquadData.Clone(player));
        AutomatedValidationUtil.FixDuplicatedShirtNumber(squad);
        Balance.Squads.Rate(squad, leagueLevel);
    }
}
