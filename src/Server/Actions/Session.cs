using Quendrix.Server.Account;

namespace Quendrix.Server.Actions;

/// <summary>One connection, and who has logged in on it.</summary>
internal sealed class Session
{
    public Login? Sender { get; set; }

    public Guesses Guesses { get; } = new();

    /// <param name="Recoveries">How often the account had moved to another device by then.</param>
    public readonly record struct Login(Guid User, Guid Club, int Recoveries);
}
