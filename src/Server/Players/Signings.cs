using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Model.Squad.SquadValidation;
using Quendrix.Server.Actions;
using Quendrix.Server.Balance;

namespace Quendrix.Server.Players;

/// <summary>Newcomers of a club.</summary>
internal static class Signings
{
    public static void CheckRoom(SquadData squad) =>
        Refusal.If(squad.IsFull(ValidationUtil.MAX_PLAYER_IN_SQUAD), "no_space_squad");

    /// <summary>For a while it doesn't pay to sell him again.</summary>
    public static void Bind(PlayerData player, DateTime now)
    {
        player.NewContractUntil = now.AddDays(Transfers.NewContractDays);
        Transfers.SetPrices(player);
    }

    /// <summary>Other clubs pay the usual price again for those who have been bound long enough.</summary>
    public static void Settle(SquadData squad, DateTime now)
    {
        foreach (var player in squad.Players.Where(player => player.NewContractUntil != default && player.NewContractUntil <= now))
        {
            player.NewContractUntil = default;
            Transfers.SetPrices(player);
        }
    }

    /// <summary>He begins on the bench, with a number that nobody wears yet.</summary>
    public static void Join(SquadData squad, PlayerData player, int leagueLevel)
    {
        squad.AddPlayer(SquadData.Clone(player));
        AutomatedValidationUtil.FixDuplicatedShirtNumber(squad);
        Balance.Squads.Rate(squad, leagueLevel);
    }
}
