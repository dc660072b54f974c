using Quendrix.Model.Alliance;
using Quendrix.Server.Data;

namespace Quendrix.Server.Alliance.Playoffs;

/// <summary>
/// The leagues in which the computer's alliances are among themselves. Nobody sees their matches, so they are settled by strength
/// and luck.
/// </summary>
internal sealed class QuietLeagues(Work work, LeagueWeek week)
{
    /// <summary>As many levels may a weaker alliance make up for on a good weekend.</summary>
    private const double Luck = 5;

    private readonly Random random = work.NewRandom();

    public void Settle()
    {
        foreach (var league in FindAlliances().OrderByDescending(static alliance => alliance.Level).Chunk(LeagueDraw.Places)
            .Where(static league => league.Length == LeagueDraw.Places))
        {
            var places = league.OrderByDescending(alliance => alliance.Level + Luck * random.NextDouble()).ToList();
            foreach (var (i, alliance) in places.Index()) new Prizes(work, week).Give(work.Get<AllianceData>(alliance.ID), place: i + 1);
        }
    }

    private List<AllianceData> FindAlliances() =>
    [
        .. work.All<AllianceData>().Where(alliance => alliance.JoinedAllianceLeague && !IsInLeague(alliance) && !LeagueDraw.HasManagers(work, alliance)),
    ];

    private bool IsInLeague(AllianceData alliance) =>
        work.TryLook<AllianceCampaign>(alliance.ID, out var campaign) && campaign.League != Guid.Empty;
}
