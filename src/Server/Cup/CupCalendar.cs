using Quendrix.Model.Account;
using Quendrix.Model.Cup;
using Quendrix.Server.Balance;
using Quendrix.Server.Data;
using Quendrix.Server.World;

namespace Quendrix.Server.Cup;

/// <summary>Begins cups and ends them. It does so once somebody looks, but as if it had been there all the time.</summary>
internal sealed class CupCalendar(Work work)
{
    /// <summary>The cups that run, the shortest first. Those that have ended leave their prizes with the managers.</summary>
    public List<TimedCup> Settle()
    {
        if (work.MustTakeTurns && FindDue().Any()) throw new Backlog(static next => new CupCalendar(next).GoOn(isStep: true));
        GoOn(isStep: false);
        var cups = work.All<TimedCup>().ToList();
        return [.. Balance.Cups.Lengths.Select(length => cups.Find(cup => cup.Hours == length.Hours)!)];
    }

    /// <summary>Takes a moment only: the next ones begin when somebody looks at them.</summary>
    public void EndCups()
    {
        foreach (var over in FindOver([.. work.All<TimedCup>()])) Finish(over);
    }

    private List<TimedCup> FindOver(List<TimedCup> cups) => [.. cups.Where(cup => cup.End <= work.Now).OrderBy(static cup => cup.End)];

    private void GoOn(bool isStep)
    {
        foreach (var act in FindDue().ToList())
        {
            act();
            if (isStep && work.HasHadItsTurn) return;
        }
    }

    private IEnumerable<Action> FindDue()
    {
        var cups = work.All<TimedCup>().ToList();
        foreach (var over in FindOver(cups)) yield return () => Finish(over);
        foreach (var length in Balance.Cups.Lengths)
            if (!cups.Exists(cup => cup.Hours == length.Hours && cup.End > work.Now)) yield return () => Begin(length);
    }

    private void Begin(CupLength length)
    {
        var random = work.NewRandom();
        var maker = new ClubMaker(work, random);
        var cup = new TimedCup { ID = random.NextId(), Hours = length.Hours, Start = length.FindStart(work.Now) };
        for (var i = 0; i < Balance.Cups.Rivals; i++) cup.Invite(maker.MakeGuest(leagueLevel: 1));
        PlanGames(cup, random);
        work.Add(cup.ID, cup);
    }

    /// <summary>The guests play each other. Some do so much and some little, some are good and some aren't.</summary>
    private static void PlanGames(TimedCup cup, Random random)
    {
        var skill = cup.Clubs.ToDictionary(static club => club, _ => random.Between(0, 0.35));
        var entries = random.Shuffled(cup.Clubs.SelectMany(club => Enumerable.Repeat(club, random.Between(1, cup.Length.RivalGames))));
        foreach (var pair in entries.Chunk(2))
        {
            // Nobody plays alone or against himself.
            if (pair is not [var one, var other] || one == other) continue;
            var isWon = random.NextDouble() < 0.5 + skill[one] - skill[other];
            PlanGame(cup, random, winner: isWon ? one : other, loser: isWon ? other : one);
        }
    }

    private static void PlanGame(TimedCup cup, Random random, CupClub winner, CupClub loser)
    {
        var time = cup.Start + random.NextDouble() * (cup.End - Balance.Cups.Closing - cup.Start);
        var runs = random.Between(95, 180);
        winner.Add(new CupGame(time, IsWon: true, runs + random.Between(1, 30)));
        loser.Add(new CupGame(time, IsWon: false, runs));
    }

    private void Finish(TimedCup cup)
    {
        work.Attempt($"The prizes of cup {cup.ID}", () => Award(cup));
        work.Attempt($"The news of cup {cup.ID}", () => TellNews(cup));
        work.Remove<TimedCup>(cup.ID);
    }

    private void Award(TimedCup cup)
    {
        foreach (var (i, (club, _)) in cup.Rank(cup.End).Index())
            if (club.Guest == null) work.Attempt($"The prize of club {club.ID} in cup {cup.ID}", () => Award(cup, club.ID, place: i + 1));
    }

    private void Award(TimedCup cup, Guid club, int place)
    {
        if (!work.TryGet<ClubData>(club, out var owner)) return;
        owner.UnclaimedRewards.Add(Reward(cup, place, owner.ClubLevel));
        work.Tell(new CupEnded(club, place, cup.End));
    }

    private void TellNews(TimedCup cup)
    {
        if (cup.Rank(cup.End)[0].Club.Guest is { } winner && cup.End.Date == work.Now.Date) CupWinners.Add(work, winner);
        CupFeed.Keep(work, cup);
    }

    private static UnclaimedCupReward Reward(TimedCup cup, int place, int level) => new()
    {
        RewardId = Guid.NewGuid(),
        AddedTime = cup.End,
        ClaimTime = cup.End,
        CupName = cup.Length.Name,
        Place = place,
        Cash = Balance.Cups.GetPrize(cup.Length, place, level),
        Tokens = place == 1 ? cup.Length.Tokens : 0,
        NumPayout = cup.Length.Prizes.Length,
    };
}
