using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Model.Squad.SquadValidation;

namespace Quendrix.Server.Live;

/// <summary>Who goes to a match: the manager's eleven and substitutes, except where injuries or the rules are against it.</summary>
internal static class Selection
{
    /// <returns>A squad of its own without the reserves.</returns>
    public static SquadData Pick(SquadData squad, DateTime time)
    {
        var team = Copy(squad);
        AutomatedValidationUtil.FixDuplicatedShirtNumber(team);
        SquadBuilder.Mend(team, time);
        foreach (var player in team.LineUpPlayers.Where(player => player.IsPlayerInjured(time)).ToList())
        {
            if (FindSubstitute(team, player, time) is { } substitute) team.SwapPlayers(player.ID, substitute.ID);
        }
        team.LineUp.RemoveAll(static slot => SquadData.IsReserve(slot.Role));
        team.Players.RemoveAll(player => team.GetLineUp(player.ID) == null);
        team.AverageCAForLineup = team.LineUpPlayers.Average(static player => player.CA);
        return team;
    }

    /// <summary>Only what a match depends on.</summary>
    private static SquadData Copy(SquadData squad) => new()
    {
        ID = squad.ID,
        NewTactics = new(squad.NewTactics),
        Players = squad.Players.ConvertAll(static player => player.Copy()),
        LineUp = squad.LineUp.ConvertAll(static slot => new UnitLineUp
        {
            PlayerID = slot.PlayerID, Role = slot.Role, RegularLineUp = slot.RegularLineUp, PowerPlayLineUp = slot.PowerPlayLineUp,
        }),
        Batters = [.. squad.Batters],
        Bolwers = [.. squad.Bolwers],
        WicketKeepers = [.. squad.WicketKeepers],
        CAScore = squad.CAScore,
        CAStar = squad.CAStar,
        ManagerFame = squad.ManagerFame,
        SquadFame = squad.SquadFame,
    };

    /// <summary>A keeper for a keeper, a bowler for a bowler, if there is one.</summary>
    private static PlayerData? FindSubstitute(SquadData team, PlayerData player, DateTime time) => team.LineUpAndSubstitutes
        .Except(team.LineUpPlayers).Where(substitute => !substitute.IsPlayerInjured(time))
        .MaxBy(substitute => (substitute.KeepsWicket == player.KeepsWicket, substitute.Role == player.Role, substitute.CA));
}
