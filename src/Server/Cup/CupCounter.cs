using Quendrix.Server.Data;
using Quendrix.Server.Events;

namespace Quendrix.Server.Cup;

/// <summary>Keeps the <see cref="CupTally"/>.</summary>
internal sealed class CupCounter : IHearsOf<CupMatchPlayed>, IHearsOf<CupEnded>
{
    public void Hear(Work work, CupMatchPlayed happened)
    {
        var tally = work.GetOrAdd<CupTally>(happened.Club);
        tally.Played++;
        if (happened.IsWon) tally.Won++;
        var cup = work.Look<TimedCup>(happened.Match.Competition);
        if (cup.Clubs.Find(club => club.ID == happened.Club)!.Games.Count == 1) tally.Add(work.Now.Date, cups: 1);
    }

    public void Hear(Work work, CupEnded happened)
    {
        if (happened.Place == 1) work.GetOrAdd<CupTally>(happened.Club).Add(happened.Time.Date, titles: 1);
    }
}
