namespace Quendrix.Server.Live.Engine;

/// <summary>One delivery. Players are numbers: their places in the <see cref="SideLog"/> of their side.</summary>
/// <param name="Over">From 0.</param>
/// <param name="Ball">From 1. A wide has the number of the ball that is bowled for it.</param>
/// <param name="Partner">The batsman at the other end.</param>
/// <param name="Runs">Before a run out those that were completed.</param>
/// <param name="Fielder">Who stopped, caught or threw the ball; the keeper for a stumping, else nobody.</param>
public readonly record struct Delivery(int Over, int Ball, int Striker, int Partner, int Bowler, Outcome Outcome, int Runs, int Fielder)
{
    /// <summary>The one who was run out is the partner.</summary>
    public bool IsPartnerOut { get; init; }

    public bool IsExtra => Outcome is Outcome.Wide or Outcome.NoBall;

    public bool IsWicket => Outcome is >= Outcome.Bowled and <= Outcome.RunOut;

    public int PlayerOut => IsPartnerOut ? Partner : Striker;
}
