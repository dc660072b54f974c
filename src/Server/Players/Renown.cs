using Quendrix.Model.Club;
using Quendrix.Model.Players;

namespace Quendrix.Server.Players;

/// <summary>A club is remembered for the famous players that it had.</summary>
internal static class Renown
{
    private static readonly ClubFameConfig Fame = Balance.Squads.Fame;

    public static int GetFameOfSale(PlayerData player) =>
        GetFame(player, Fame.FameAddForWorldwidePlayerSold, Fame.FameAddForSuperstarPlayerSold);

    public static int GetFameOfRetirement(PlayerData player) =>
        GetFame(player, Fame.FameAddForWorldwidePlayerRetired, Fame.FameAddForSuperstarPlayerRetired);

    private static int GetFame(PlayerData player, int worldwide, int superstar) => Fame.GetPlayerFameTitle(player.PlayerFame) switch
    {
        "Worldwide" => worldwide,
        "Superstar" => superstar,
        _ => 0,
    };
}
