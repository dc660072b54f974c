using Quendrix.Model.Account;
using Quendrix.Model.Alliance;
using Quendrix.Model.Squad;
using Quendrix.Server.Account;
using Quendrix.Server.Data;
using Quendrix.Server.Finance;
using Quendrix.Server.World;

namespace Quendrix.Server.Tests.World;

/// <summary>What holds in every world, whatever managers have done there.</summary>
internal static class Soundness
{
    public static IEnumerable<string> FindFaults(Work work) =>
        [.. work.All<ManagerAccount>().SelectMany(manager => CheckManager(work, manager)), .. CheckPlayers(work), .. CheckAlliances(work)];

    private static IEnumerable<string> CheckManager(Work work, ManagerAccount manager)
    {
        var (user, club, squad) = (manager.User, work.Look<ClubData>(manager.ClubId), work.Look<SquadData>(manager.ClubId));
        if (new[] { user.goldCoin, user.healthPacks, user.moralePacks, user.recoveryPacks, user.ConstructionPlanTicket }.Min() < 0)
            yield return $"{club.Name} owes tokens or packs.";
        if (work.TryLook<Ledger>(club.ID, out var ledger) && ledger.Days.Sum(static day => day.Balance) != user.money)
            yield return $"{club.Name} has other money than its book says.";
        if (work.All<League>().Count(league => league.Clubs.Contains(club.ID)) != 1 || !work.Look<League>(club.LeagueID).Clubs.Contains(club.ID))
            yield return $"{club.Name} doesn't play in one league.";
        if (!squad.LineUp.Select(static slot => slot.PlayerID).ToHashSet().SetEquals(squad.Players.Select(static player => player.ID)))
            yield return $"{club.Name} lines up others than its players.";
    }

    private static IEnumerable<string> CheckPlayers(Work work) => work.All<SquadData>().SelectMany(static squad => squad.Players)
        .CountBy(static player => player.ID).Where(static player => player.Value > 1)
        .Select(static player => $"Player {player.Key} is with several clubs.");

    /// <summary>Clubs and alliances say the same of who is with whom.</summary>
    private static IEnumerable<string> CheckAlliances(Work work)
    {
        var alliances = work.All<AllianceData>().ToList();
        foreach (var alliance in alliances.Where(static alliance => !alliance.ViceCaptain.Append(alliance.Captain).All(alliance.Member.ContainsKey)))
            yield return $"{alliance.Name} is led by others than its members.";

        var listed = alliances.SelectMany(static alliance => alliance.Member.Keys.Select(club => (club, alliance.ID, IsMember: true))
            .Concat(alliance.ToBeApproveMember.Select(club => (club, alliance.ID, IsMember: false)))).ToHashSet();
        var said = work.All<ClubData>().Where(static club => club.AllianceID != Guid.Empty)
            .Select(static club => (club.ID, club.AllianceID, club.JoinedAlliance)).ToHashSet();
        foreach (var (club, alliance, _) in listed.Except(said)) yield return $"Alliance {alliance} lists club {club}, which says something else.";
        foreach (var (club, alliance, _) in said.Except(listed)) yield return $"Club {club} isn't what it says in alliance {alliance}.";
    }
}
