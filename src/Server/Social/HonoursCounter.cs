using Quendrix.Server.Data;
using Quendrix.Server.Events;
using Quendrix.Server.World;

namespace Quendrix.Server.Social;

/// <summary>Keeps the <see cref="Honours"/>.</summary>
internal sealed class HonoursCounter : IHearsOf<SeasonEnded>
{
    public void Hear(Work work, SeasonEnded season)
    {
        var honours = work.GetOrAdd<Honours>(season.Club);
        honours.LastPlace = season.Place;
        if (season.Place == 1) honours.Titles++;
    }
}
