using Quendrix.Model.Account;
using Quendrix.Model.Alliance;
using Quendrix.Model.Alliance.Assignments;
using Quendrix.Server.Alliance.Playoffs;
using Quendrix.Server.Data;
using Quendrix.Server.World;

namespace Quendrix.Server.Alliance.Assignments;

/// <summary>
/// Counts what members do for the assignments of their alliance: each for himself from day to day, all together through the week.
/// </summary>
internal sealed class AssignmentBoard
{
    private readonly Work work;
    private readonly AllianceData alliance;
    private readonly AssignmentBook book;

    public AssignmentBoard(Work work, AllianceData alliance) : this(work, alliance, work.Now)
    {
    }

    private AssignmentBoard(Work work, AllianceData alliance, DateTime until)
    {
        (this.work, this.alliance, book) = (work, alliance, work.GetOrAdd<AssignmentBook>(alliance.ID));
        var monday = LeagueWeek.Of(until).Monday;
        if (book.Monday == default) book.Monday = monday;
        // Each week in which nobody has looked is paid too, as the computer's members have gone on.
        for (; book.Monday < monday; (book.Monday, book.Group) = (book.Monday.AddDays(7), [])) ClaimGroup(GetGroup());
        if (book.Day >= until.Date) return;
        ClaimDay();
        (book.Day, book.Members) = (until.Date, []);
    }

    /// <summary>Null for a club without an alliance.</summary>
    public static AssignmentBoard? Of(Work work, Guid club) =>
        work.Look<ClubData>(club) is { JoinedAlliance: true } member && work.TryGet<AllianceData>(member.AllianceID, out var alliance)
            ? new AssignmentBoard(work, alliance) : null;

    /// <summary>Pays for the days and weeks that have ended by then.</summary>
    public static void Settle(Work work, AllianceData alliance, DateTime until) => _ = new AssignmentBoard(work, alliance, until);

    /// <summary>Assignments that are locked don't begin yet.</summary>
    public void Count(Guid club, IndividualAllianceAssignmentType type, Func<int, int> count)
    {
        if (Balance.AllianceRules.Assignments.IndividualAssignment[type.ToString()].UnlockedLevel > alliance.Level) return;
        Count(Get(club, type), count);
    }

    public void Count(AllianceActivity activity)
    {
        foreach (var type in Enum.GetValues<GroupAllianceAssignmentType>().Where(type => ActivityOf(type) == activity))
            Count(Get(type), static number => number + 1);
    }

    /// <summary>Call it before a club leaves. What the computer's members do is worked out from who is there, and would be gone with them.</summary>
    public void KeepWorkOf(Guid club)
    {
        if (Neighbours.Find(work, club) is not { } neighbour) return;
        var done = NewTally();
        AddWork(neighbour, done);
        foreach (var type in Enum.GetValues<GroupAllianceAssignmentType>().Where(static type => type != GroupAllianceAssignmentType.Undefined))
            Count(Get(type), number => number + done[ActivityOf(type)]);
    }

    public bool HasReward(Guid club) => Describe(club).CanClaimAny();

    /// <summary>The computer's captains have claimed for the fund then.</summary>
    public AllianceAssignmentContent Describe(Guid club)
    {
        var content = GetContent(club);
        if (Neighbours.Includes(work, alliance.Captain)) ClaimGroup(content.GroupAssignments);
        content.AllianceFund = alliance.Fund;
        return content;
    }

    /// <summary>Whether it may be claimed is checked before.</summary>
    public void Claim(Guid club, AllianceAssignmentContentItem task)
    {
        var progress = task.Type == AllianceAssignmentType.Group
            ? Get((GroupAllianceAssignmentType)task.ID) : Get(club, (IndividualAllianceAssignmentType)task.ID);
        progress.ClaimedTime = task.ClaimedTime = work.Now;
        if (task.Reward.reward == "Fund") alliance.Fund += (int)task.Reward.amount;
        else alliance.Member[club].Favour += (int)task.Reward.amount;
    }

    private AllianceAssignmentContent GetContent(Guid club) => new()
    {
        Role = alliance.GetRole(club),
        Level = alliance.Level,
        TotalFavour = alliance.Member[club].Favour,
        IndividualAssignments = GetIndividual(club),
        GroupAssignments = GetGroup(),
    };

    private List<AllianceAssignmentContentItem> GetIndividual(Guid club) =>
    [
        .. Balance.AllianceRules.Assignments.IndividualAssignment.Values.OrderBy(static task => task.Type).Select(task => Describe(Get(club, task.Type), new()
        {
            Type = AllianceAssignmentType.Individual, ID = (int)task.Type, RequiredNum = task.Num, Reward = task.Reward, UnlockedLevel = task.UnlockedLevel,
        })),
    ];

    private List<AllianceAssignmentContentItem> GetGroup()
    {
        var neighbours = CountNeighbours();
        var tasks = Balance.AllianceRules.Assignments.GroupAssignment.Values.OrderBy(static task => task.Type).Select(task => Describe(Get(task.Type), new()
        {
            Type = AllianceAssignmentType.Group, ID = (int)task.Type, RequiredNum = task.Num, Reward = task.Reward,
        })).ToList();
        foreach (var task in tasks) task.Number += neighbours[ActivityOf((GroupAllianceAssignmentType)task.ID)];
        return tasks;
    }

    /// <summary>For the computer's captains, and at the end of the week for managers who haven't done it themselves.</summary>
    private void ClaimGroup(List<AllianceAssignmentContentItem> tasks)
    {
        foreach (var task in tasks.Where(static task => task is { IsFinished: true, IsClaimed: false })) Claim(alliance.Captain, task);
    }

    /// <summary>At the end of the day, for members who haven't done it themselves.</summary>
    private void ClaimDay()
    {
        foreach (var club in book.Members.Keys.Where(alliance.Member.ContainsKey).ToList())
            foreach (var task in GetIndividual(club).Where(static task => task is { IsFinished: true, IsClaimed: false })) Claim(club, task);
    }

    private static AllianceActivity ActivityOf(GroupAllianceAssignmentType type) => type switch
    {
        <= GroupAllianceAssignmentType.Train400Time => AllianceActivity.Training,
        <= GroupAllianceAssignmentType.Win240Cup => AllianceActivity.CupWin,
        _ => AllianceActivity.LeagueWin,
    };

    private static AllianceAssignmentContentItem Describe(AssignmentProgress progress, AllianceAssignmentContentItem task)
    {
        (task.Number, task.ClaimedTime, task.UpdatedTime) = (progress.Number, progress.ClaimedTime, progress.UpdatedTime);
        return task;
    }

    private static T GetOrAdd<TKey, T>(Dictionary<TKey, T> all, TKey key) where TKey : notnull where T : new()
    {
        if (!all.TryGetValue(key, out var found)) all[key] = found = new T();
        return found;
    }

    private AssignmentProgress Get(GroupAllianceAssignmentType type) => GetOrAdd(book.Group, type);

    private AssignmentProgress Get(Guid club, IndividualAllianceAssignmentType type) => GetOrAdd(GetOrAdd(book.Members, club), type);

    private void Count(AssignmentProgress progress, Func<int, int> count) =>
        (progress.Number, progress.UpdatedTime) = (count(progress.Number), work.Now);

    /// <summary>The computer's members train and win too, each time they look after their clubs.</summary>
    private Dictionary<AllianceActivity, int> CountNeighbours()
    {
        var done = NewTally();
        foreach (var neighbour in alliance.Member.Keys.Select(member => Neighbours.Find(work, member)).OfType<Neighbour>()) AddWork(neighbour, done);
        return done;
    }

    private static Dictionary<AllianceActivity, int> NewTally() => Enum.GetValues<AllianceActivity>().ToDictionary(static activity => activity, static _ => 0);

    /// <summary>Adds what it has done in the board's week, from when it joined.</summary>
    private void AddWork(Neighbour neighbour, Dictionary<AllianceActivity, int> done)
    {
        var joined = work.LookOrNew<AllianceBook>(alliance.ID).Joined.GetValueOrDefault(neighbour.Club);
        var visits = Enumerable.Range(0, 7).SelectMany(day => neighbour.GetVisits(book.Monday.AddDays(day)));
        foreach (var visit in visits.Where(visit => visit > joined && visit <= work.Now))
        {
            var random = neighbour.NewRandom($"work {visit:s}");
            done[AllianceActivity.Training] += random.Next(3);
            if (random.NextDouble() < 0.4) done[AllianceActivity.CupWin]++;
            if (random.NextDouble() < 0.25) done[AllianceActivity.LeagueWin]++;
        }
    }
}
