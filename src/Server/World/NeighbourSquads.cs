using Quendrix.Model.Account;
using Quendrix.Model.Squad;
using Quendrix.Server.Data;

namespace Quendrix.Server.World;

/// <summary>The first squad of a computer's club.</summary>
internal sealed class NeighbourSquads : IMakes<SquadData>
{
    public const int Players = 25;

    public SquadData? Make(Work work, Guid id)
    {
        if (Neighbours.Find(work, id) is not { } neighbour) return null;
        neighbour.Season = work.Now;
        var (club, random) = (work.Look<ClubData>(id), neighbour.NewRandom("squad"));
        var best = neighbour.Standard + Balance.Standards.GetRise(club.ClubLevel) + Balance.Standards.BestPlayer;
        var squad = ClubMaker.MakeSquad(work, random, Homeland.Find(club.Country) ?? random.Pick(Homeland.All), club.ClubLevel, best, Players);
        squad.NewTactics = new Playbook(neighbour, squad).Write();
        return squad;
    }
}
