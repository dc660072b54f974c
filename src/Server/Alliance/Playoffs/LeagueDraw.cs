using Quendrix.Model.Account;
using Quendrix.Model.Alliance;
using Quendrix.Model.Alliance.League;
using Quendrix.Server.Data;
using Quendrix.Server.World;

namespace Quendrix.Server.Alliance.Playoffs;

/// <summary>
/// Brings alliances together in fours whose squads are about as good. Those of managers meet each other, and the computer's fill their
/// leagues up; the others are left to <see cref="QuietLeagues"/>.
/// </summary>
internal sealed class LeagueDraw(Work work, DateTime time)
{
    public const int Places = 4;

    private readonly Random random = work.NewRandom();

    public static bool HasManagers(Work work, AllianceData alliance) => alliance.Member.Keys.Any(club => !Neighbours.Includes(work, club));

    /// <returns>Who plays in a league together.</returns>
    public List<List<Guid>> Hold()
    {
        if (!work.All<AllianceData>().Any(HasManagers)) return [];
        var strength = new Dictionary<AllianceData, float>();
        foreach (var alliance in Alliances.All(work).Where(IsReady))
            work.Attempt($"The strength of alliance {alliance.ID}", () => strength[alliance] = AllianceSquad.Estimate(work, alliance),
                instead: () => alliance.JoinedAllianceLeague = false);
        var entered = strength.Keys.ToLookup(HasManagers);
        var (free, leagues) = (entered[false].ToList(), new List<List<Guid>>());
        foreach (var group in entered[true].OrderByDescending(alliance => strength[alliance]).Chunk(Places))
        {
            var average = group.Average(alliance => strength[alliance]);
            var rivals = free.OrderBy(alliance => Math.Abs(strength[alliance] - average)).Take(Places - group.Length).ToList();
            free.RemoveAll(rivals.Contains);
            List<AllianceData> all = [.. group, .. rivals];
            if (all.Count == Places) leagues.Add(all.ConvertAll(static alliance => alliance.ID));
            else all.ForEach(static alliance => alliance.JoinedAllianceLeague = false);
        }
        return leagues;
    }

    public Guid Found(List<Guid> together)
    {
        var alliances = together.ConvertAll(work.Get<AllianceData>);
        var league = new AllianceLeague
        {
            ID = random.NextId(),
            Monday = LeagueWeek.Of(time).Monday,
            Alliances = alliances.ToDictionary(static alliance => alliance.ID, Describe),
        };
        work.Add(league.ID, league);
        foreach (var alliance in alliances)
        {
            work.GetOrAdd<AllianceCampaign>(alliance.ID).League = league.ID;
            work.Attempt($"The squad of alliance {alliance.ID}", () => new AllianceSquad(work, alliance).Choose(time));
        }
        var order = random.Shuffled(alliances.Select(static alliance => alliance.ID));
        new LeagueGames(work, league).PlanSemifinals(new(order[0], order[1]), new(order[2], order[3]));
        return league.ID;
    }

    /// <summary>An alliance that has lost members since it signed up stays at home.</summary>
    private static bool IsReady(AllianceData alliance)
    {
        alliance.JoinedAllianceLeague &= alliance.Member.Count >= Balance.AllianceRules.Teams;
        return alliance.JoinedAllianceLeague;
    }

    private bool HasManagers(AllianceData alliance) => HasManagers(work, alliance);

    private AllianceInfoModel Describe(AllianceData alliance) => new()
    {
        AllianceID = alliance.ID,
        Name = alliance.Name,
        Avatar = alliance.Avatar,
        TeamInfo = ChooseClubs(alliance).Select(work.Look<ClubData>).ToDictionary(
            static club => club.ID, static club => new AllianceTeamInfoModel
            {
                ClubID = club.ID, Name = club.Name, Emblem = club.GetActiveEmblemData() ?? new(),
            }),
    };

    /// <summary>Managers first, and of these the leaders; then those who have done most for the others.</summary>
    private IEnumerable<Guid> ChooseClubs(AllianceData alliance) => alliance.Member.Values
        .OrderBy(member => Neighbours.Includes(work, member.ClubID)).ThenBy(member => alliance.GetRole(member.ClubID))
            .ThenByDescending(static member => member.Favour)
        .Take(Balance.AllianceRules.Teams).Select(static member => member.ClubID);
}
