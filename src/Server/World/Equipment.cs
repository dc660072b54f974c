using Quendrix.Model.Account;
using Quendrix.Model.Ground;
using Quendrix.Server.Data;

namespace Quendrix.Server.World;

/// <summary>What every club has from its first day on, or from the day on which the game knows of it: buildings of all kinds, and prices.</summary>
internal sealed class Equipment : IRenews<ClubData>
{
    private static readonly FacilityType[] Buildings = [.. Enum.GetValues<FacilityType>().Skip(1)];
    private static readonly CompetitiveType[] Competitions = [CompetitiveType.League, CompetitiveType.ChampionLeague, CompetitiveType.Friendly];

    public bool Renew(ClubData club) =>
        Fill(club.Ground, Buildings, Balance.Ground.StartLevel)
        | Fill(club.TicketPrice, Competitions, Balance.Crowds.GetUsualPrice(club.ClubLevel))
        | Fill(club.WinBonus, Competitions, 0);

    private static bool Fill<T>(Dictionary<T, int> levels, T[] keys, int start) where T : notnull => keys.Count(key => levels.TryAdd(key, start)) > 0;
}
