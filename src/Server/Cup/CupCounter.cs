using Quendrix.Server.Data;
using Quendrix.Server.Events;

namespace Quendrix.Server.Cup;

/// <summary>Keeps the <see cref="CupTally"/>.</summary>
internal sealed class CupCounter : IHearsOf<CupMatchPlayed>
{
    public void Hear(Work work, CupMatchPlayed happened)
    {
        var tally = work.GetOrAdd<CupTally>(happened.Club);
        tally.Played++;
        if (happened.IsWon) tally.Won++;
    }
}
