using Quendrix.Server.Account;

namespace Quendrix.Server.Actions;

/// <summary>One connection, and who has logged in on it.</summary>
/// <param name="guesses">Of all connections together, as the next.</param>
/// <param name="address">From where it comes.</param>
internal sealed class Session(Guesses guesses, ErrorReports reports, string address)
{
    public Login? Sender { get; set; }

    public Guesses Guesses => guesses;

    public ErrorReports Reports => reports;

    public string Address => address;

    /// <param name="Recoveries">How often the account had moved to another device by then.</param>
    public readonly record struct Login(Guid User, Guid Club, int Recoveries);
}
