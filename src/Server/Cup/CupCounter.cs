using Quendrix.Server.Data;
using Quendrix.Server.Events;

namespace Quendrix.Server.Cup;

/// <summary>Keeps the <see cref="CupTally"/>.</summary>
internal sealed class CupCounter : IHearsOf<CupMatchPlayed>
{
    public void Hear(Work work, CupMatchPlayed happened)
    {
        var tally = work.GetOrAdd<CupTally>(happened.Club);
        if (tally.Day != work.Now.Date) (tally.Day, tally.PlayedThen, tally.WonThen) = (work.Now.Date, 0, 0);
        (tally.Played, tally.PlayedThen) = (tally.Played + 1, tally.PlayedThen + 1);
        if (happened.IsWon) (tally.Won, tally.WonThen) = (tally.Won + 1, tally.WonThen + 1);
    }
}
