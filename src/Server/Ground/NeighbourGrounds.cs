using Quendrix.Model.Account;
using Quendrix.Model.Ground;
using Quendrix.Server.Data;
using Quendrix.Server.World;

namespace Quendrix.Server.Ground;

/// <summary>Lays out the ground of a computer's club when the first visitor comes.</summary>
internal sealed class NeighbourGrounds : IMakes<NeighbourGround>
{
    private const int AboveLeague = 4;

    public NeighbourGround? Make(Work work, Guid id)
    {
        if (Neighbours.Find(work, id) is not { } neighbour) return null;
        var (config, random) = (Balance.Ground.Config, neighbour.NewRandom("ground"));
        var highest = Math.Min(work.Look<ClubData>(id).ClubLevel + AboveLeague + random.Next(2), config.GroundLevelLimit);
        return new NeighbourGround
        {
            Highest = highest,
            Levels = Enum.GetValues<FacilityType>().Where(type => type != FacilityType.None && !config.IsFacilityDisabled(type))
                .ToDictionary(static type => type, _ => random.Between(highest - AboveLeague, highest - 1)),
            Done = work.Now.AddHours(-random.Between(12, 36)),
        };
    }
}
