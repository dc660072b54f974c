using Quendrix.Server.Cup;
using Quendrix.Server.Data;
using Quendrix.Server.Events;
using Quendrix.Server.Live;
using Quendrix.Server.World;

namespace Quendrix.Server.Social;

/// <summary>Keeps the <see cref="Honours"/>.</summary>
internal sealed class HonoursCounter : IHearsOf<SeasonEnded>, IHearsOf<LeagueMatchPlayed>, IHearsOf<CupRewardClaimed>
{
    public void Hear(Work work, SeasonEnded season)
    {
        var honours = work.GetOrAdd<Honours>(season.Club);
        honours.LastPlace = season.Place;
        if (season.Place == 1) honours.Titles++;
    }

    public void Hear(Work work, LeagueMatchPlayed match)
    {
        var honours = work.GetOrAdd<Honours>(match.Club);
        honours.Played++;
        if (match.IsWon) honours.Won++;
    }

    public void Hear(Work work, CupRewardClaimed claimed) => work.GetOrAdd<Honours>(claimed.Club).DailyRewards++;
}
