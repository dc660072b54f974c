using Quendrix.Model.Account;
using Quendrix.Model.Alliance;
using Quendrix.Server.Data;

namespace Quendrix.Server.Alliance;

/// <summary>
/// Whoever wants to know who belongs together asks here. What comes back is up to date: the members of the computer's have done
/// what they would have done since somebody last looked.
/// </summary>
public static class Alliances
{
    /// <summary>What happens in so long takes no time to tell.</summary>
    private static readonly TimeSpan Awake = TimeSpan.FromHours(1);

    /// <summary>The alliance that a club is a member of; null when it is in none, or still waits to be let in.</summary>
    public static AllianceData? Of(Work work, Guid club)
    {
        var member = work.Look<ClubData>(club);
        return member.JoinedAlliance ? Find(work, member.AllianceID) : null;
    }

    /// <summary>Null when it has been dissolved.</summary>
    public static AllianceData? Find(Work work, Guid alliance)
    {
        if (!work.TryGet<AllianceData>(alliance, out var found)) return null;
        var house = new Clubhouse(work, found);
        if (work.MustTakeTurns && house.Book.LivedUntil < work.Now - Awake) throw new Backlog(next => Find(next, alliance));
        work.Attempt($"The life of alliance {alliance}", house.CatchUp, instead: () => house.Book.LivedUntil = work.Now);
        return found;
    }

    /// <summary>All there are. The computer's are founded when somebody first asks.</summary>
    public static List<AllianceData> All(Work work)
    {
        var known = work.All<AllianceData>().Select(static alliance => alliance.ID).ToList();
        if (known.Count == 0)
        {
            if (work.MustTakeTurns) throw new Backlog(static next => new Founders(next).FoundAll());
            known = new Founders(work).FoundAll();
        }
        return [.. known.Select(alliance => Find(work, alliance)!)];
    }
}
