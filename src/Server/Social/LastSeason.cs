using Quendrix.Server.Data;
using Quendrix.Server.Events;
using Quendrix.Server.World;

namespace Quendrix.Server.Social;

/// <summary>The place that a manager's club had at the end of its last season.</summary>
public sealed class LastSeason
{
    public int Place { get; set; }

    private sealed class Writer : IHearsOf<SeasonEnded>
    {
        public void Hear(Work work, SeasonEnded happened) => work.GetOrAdd<LastSeason>(happened.Club).Place = happened.Place;
    }
}
