namespace Quendrix.Server.Cup;

/// <summary>How many cup matches a manager's club has played and won. It has the club's id.</summary>
public sealed class CupTally
{
    public int Played { get; set; }
    public int Won { get; set; }
}
