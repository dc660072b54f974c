using Quendrix.Server.Account;

namespace Quendrix.Server.Actions;

/// <summary>One connection, and who has logged in on it.</summary>
/// <param name="guesses">Of all connections together.</param>
internal sealed class Session(Guesses guesses)
{
    public Login? Sender { get; set; }

    public Guesses Guesses => guesses;

    /// <param name="Recoveries">How often the account had moved to another device by then.</param>
    public readonly record struct Login(Guid User, Guid Club, int Recoveries);
}
