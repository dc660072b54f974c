using Quendrix.Server.Data;

namespace Quendrix.Server.Cup;

/// <summary>How many cup matches a manager's club has played and won. It has the club's id.</summary>
[Kind("CupTally")]
public sealed class CupTally
{
    public int Played { get; set; }
    public int Won { get; set; }

    /// <summary>The last day on which it played any, and how those went.</summary>
    public DateTime Day { get; set; }
    public int PlayedThen { get; set; }
    public int WonThen { get; set; }
}
