using Quendrix.Model.Account;
using Quendrix.Model.Alliance;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Rewards;
using Quendrix.Server.Alliance.Assignments;
using Quendrix.Server.Alliance.Sponsors;
using Quendrix.Server.Data;
using Quendrix.Server.World;

namespace Quendrix.Server.Alliance;

/// <summary>
/// What the computer's members have done since somebody last looked, each thing at its time. They donate, ask and give when they visit
/// their clubs; whoever waits for an answer or for packs hears from them sooner.
/// </summary>
internal sealed class AllianceLife(Work work, AllianceData alliance, Clubhouse house)
{
    /// <summary>Of what happened before, nobody would notice more.</summary>
    private static readonly TimeSpan Remembered = TimeSpan.FromDays(40);

    private static readonly InAppItemType[] Packs = [InAppItemType.HealthPack, InAppItemType.MoralePack, InAppItemType.RestPack];

    private readonly PriorityQueue<Action, DateTime> plans = new();
    private DateTime since;

    public void Live()
    {
        since = new[] { house.Book.LivedUntil, work.Now - Remembered }.Max();
        // First, for whoever hears of what happens now may look too.
        house.Book.LivedUntil = work.Now;
        house.Time = since;
        for (var midnight = since.Date.AddDays(1); midnight <= work.Now; midnight = midnight.AddDays(1)) Plan(midnight, EndDay);
        foreach (var member in alliance.Member.Keys.ToList())
            if (Neighbours.Find(work, member) is { } neighbour) PlanVisits(neighbour);
        foreach (var (club, time) in house.Book.Applied) PlanAnswer(club, time);
        foreach (var (club, request) in house.Book.Requests) PlanGifts(club, request);
        if (Neighbours.Find(work, alliance.Captain) is null) PlanApplicants();

        while (plans.TryDequeue(out var act, out var time))
        {
            house.Time = time;
            BeginWeek();
            act();
        }
        house.Time = work.Now;
        BeginWeek();
        foreach (var (club, _) in house.Book.Requests.Where(request => request.Value.ExpriedDate <= work.Now).ToList())
            house.Book.Requests.Remove(club);
    }

    private void Plan(DateTime time, Action act)
    {
        if (time > since && time <= work.Now) plans.Enqueue(act, time);
    }

    /// <summary>What members have given and earned by then is there for the sponsors, as if somebody looked each day.</summary>
    private void EndDay()
    {
        if (work.TryLook<AssignmentBook>(alliance.ID, out _)) AssignmentBoard.Settle(work, alliance, house.Time);
        if (work.TryLook<SponsorBook>(alliance.ID, out _)) new SponsorDesk(work, alliance).Settle(house.Time);
    }

    private void BeginWeek()
    {
        var monday = Weeks.GetMonday(house.Time);
        if (house.Book.Week >= monday) return;
        house.Book.Week = monday;
        foreach (var member in alliance.Member.Values) member.FundWeekly = 0;
    }

    /// <summary>Those after <see cref="Clubhouse.Time"/>: a new member's begin when it has joined.</summary>
    private void PlanVisits(Neighbour neighbour)
    {
        for (var day = house.Time.Date; day <= work.Now; day = day.AddDays(1))
            foreach (var visit in neighbour.GetVisits(day).Where(visit => visit > house.Time)) Plan(visit, () => Visit(neighbour, visit));
    }

    private void Visit(Neighbour neighbour, DateTime time)
    {
        // He may have been removed meanwhile.
        if (!alliance.Member.ContainsKey(neighbour.Club)) return;
        var (random, generosity) = (neighbour.NewRandom($"alliance {time:s}"), neighbour.Trait("generosity"));
        if (alliance.IsCaptain(neighbour.Club)) Lead(neighbour.Club);
        if (random.NextDouble() < 0.4 + 0.5 * generosity) house.Donate(neighbour.Club, PickDonation(random, generosity));
        if (random.NextDouble() < 0.15 && !house.HasAskedForPacks(neighbour.Club)) AskForPacks(neighbour, random);
        foreach (var club in house.Book.Requests.Keys.ToList())
            if (random.NextDouble() < 0.1 + 0.2 * generosity) Give(neighbour.Club, club);
    }

    private static int PickDonation(Random random, double generosity)
    {
        var (least, most) = Balance.AllianceRules.Donation;
        return random.Between(least, least + (int)((most - least) * generosity)) / 5 * 5;
    }

    private void Lead(Guid captain)
    {
        if (alliance.Fund >= house.NextLevel?.FundRequired) house.Rise(captain);
        var best = alliance.Member.Values.Where(member => member.Favour > 0 && alliance.GetRole(member.ClubID) == AllianceRole.Memeber)
            .MaxBy(static member => member.Favour);
        if (best is { Favour: >= 100 } && !house.HasViceCaptains) house.Promote(best.ClubID);
    }

    private void AskForPacks(Neighbour neighbour, Random random)
    {
        house.AskForPacks(neighbour.Club, random.Pick(Packs));
        PlanGifts(neighbour.Club, house.Book.Requests[neighbour.Club]);
    }

    /// <summary>
    /// For a manager the others have time, and more so when he has given before. Their own friends get theirs when somebody
    /// visits.
    /// </summary>
    private void PlanGifts(Guid club, AllianceItemRequestedModel request)
    {
        if (Neighbours.Find(work, club) is not null) return;
        var asked = request.ExpriedDate - Balance.AllianceRules.RequestStays;
        var thanks = Math.Min(alliance.Member[club].Favour / 100.0, 0.4);
        foreach (var giver in alliance.Member.Keys.ToList())
        {
            if (Neighbours.Find(work, giver) is not { } neighbour) continue;
            var random = neighbour.NewRandom($"gift {club} {asked:s}");
            if (random.NextDouble() > 0.3 + 0.3 * neighbour.Trait("generosity") + thanks) continue;
            Plan(asked.AddMinutes(1 + 240 * Math.Pow(random.NextDouble(), 2)), () => Give(giver, club));
        }
    }

    private void Give(Guid giver, Guid club)
    {
        if (giver == club || !alliance.Member.ContainsKey(giver) || !house.IsWaitingForPacks(club)) return;
        if (house.CountGiven(giver) < Balance.AllianceRules.GiftsPerDay) house.Give(giver, club);
    }

    /// <summary>One of the leaders looks after it within minutes. Where managers lead alone, it waits for them.</summary>
    private void PlanAnswer(Guid club, DateTime asked)
    {
        var leader = alliance.ViceCaptain.Prepend(alliance.Captain).Select(id => Neighbours.Find(work, id))
            .FirstOrDefault(static neighbour => neighbour is not null);
        if (leader is null) return;
        Plan(asked.AddMinutes(leader.NewRandom($"answer {club} {asked:s}").Between(1.0, 12.0)), () =>
        {
            if (alliance.ToBeApproveMember.Contains(club) && !house.IsFull) Admit(club);
        });
    }

    /// <summary>A manager's own alliance is found by clubs that have none.</summary>
    private void PlanApplicants()
    {
        if (!alliance.IsPublic) return;
        foreach (var minutes in Balance.AllianceRules.FirstApplicants) Plan(house.Book.Founded.AddMinutes(minutes), Apply);
        for (var day = Later(since.Date, house.Book.Founded.Date.AddDays(1)); day <= work.Now; day = day.AddDays(1))
            Plan(day.AddHours(17), Apply);
    }

    private static DateTime Later(DateTime one, DateTime other) => one > other ? one : other;

    private void Apply()
    {
        var waiting = alliance.Member.Count + alliance.ToBeApproveMember.Count;
        if (waiting >= house.Level.Member * Balance.AllianceRules.TakenByNeighbours) return;
        if (FindApplicant() is not { } club) return;
        if (alliance.AutoAccept) Admit(club);
        else house.Apply(club);
    }

    private void Admit(Guid club)
    {
        house.Admit(club);
        if (Neighbours.Find(work, club) is { } neighbour) PlanVisits(neighbour);
    }

    /// <summary>Each time another one feels like it. A club that has just left an alliance has to wait, as everybody.</summary>
    private Guid? FindApplicant()
    {
        var free = from neighbour in Neighbours.Of(work)
                   let club = work.Look<ClubData>(neighbour.Club)
                   where club.AllianceID == Guid.Empty && club.LastJoinedAlliance + Balance.AllianceRules.PauseAfterLeaving < house.Time
                   orderby neighbour.NewRandom($"{alliance.ID} {house.Time:s}").Next()
                   select (Guid?)club.ID;
        return free.FirstOrDefault();
    }
}
