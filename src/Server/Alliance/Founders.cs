using Quendrix.Model.Account;
using Quendrix.Model.Alliance;
using Quendrix.Server.Balance;
using Quendrix.Server.Data;
using Quendrix.Server.World;

namespace Quendrix.Server.Alliance;

/// <summary>Founds the alliances of the computer's clubs.</summary>
internal sealed class Founders(Work work)
{
    /// <summary>They have been together for a while when somebody first meets them.</summary>
    private static readonly TimeSpan Together = TimeSpan.FromDays(5);

    private readonly Random random = work.NewRandom();

    public List<Guid> FoundAll()
    {
        var clubs = new Queue<Guid>(random.Shuffled(Neighbours.Of(work).Select(static neighbour => neighbour.Club)));
        return [.. Balance.AllianceRules.Charters.Select(charter => Found(charter, [.. Enumerable.Range(0, charter.Members).Select(_ => clubs.Dequeue())]))];
    }

    private Guid Found(Charter charter, List<Guid> clubs)
    {
        var alliance = new AllianceData
        {
            ID = random.NextId(),
            Description = charter.Message,
            Level = charter.Level,
            Channel = Balance.AllianceRules.Channels[charter.Channel],
            Captain = clubs[0],
            // One place stays free for whoever earns it.
            ViceCaptain = clubs[1..Balance.AllianceRules.Levels[charter.Level - 1].ViceCaptian],
            IsPublic = charter.IsPublic,
            JoinedAllianceLeague = true,
            showKeyToMember = charter.IsPublic,
            AutoAccept = charter.FromManagerLevel != null,
            MinManagerLevelToJoin = charter.FromManagerLevel ?? 0,
            AllianceTrophys = Enum.GetValues<AllianceTrophy>().Skip(1).ToDictionary(static place => place, _ => random.Next(charter.Level)),
        };
        AllianceNames.Rename(work, alliance, charter.Name);
        AllianceNames.MakeKey(work, alliance, random);
        foreach (var id in clubs)
        {
            alliance.Member[id] = new AllianceMemberData { ClubID = id, Favour = random.Between(0, 60), FundGiving = random.Between(0, 1500) * charter.Level };
            var club = work.Get<ClubData>(id);
            (club.AllianceID, club.JoinedAlliance) = (alliance.ID, true);
        }
        work.Add(alliance.ID, alliance);
        work.Add(alliance.ID, new AllianceBook { Founded = work.Now - Together, LivedUntil = work.Now - Together });
        return alliance.ID;
    }
}
