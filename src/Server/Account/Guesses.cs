using Quendrix.Server.Actions;

namespace Quendrix.Server.Account;

/// <summary>
/// Wrong recovery words since the server has started. Each makes the next try for that account wait longer, from whichever connection it
/// comes: there are a hundred billion words, and nobody lives to try one a minute. The owner waits no longer than that either.
/// </summary>
internal sealed class Guesses
{
    private const int LongestWait = 60;

    private readonly Dictionary<Guid, (int Wrong, DateTime Next)> known = [];

    public void CheckAllowed(Guid account, DateTime now) =>
        Refusal.If(known.TryGetValue(account, out var guesses) && now < guesses.Next, "error_recovery_wait");

    public void Count(Guid account, DateTime now)
    {
        var wrong = known.GetValueOrDefault(account).Wrong;
        known[account] = (wrong + 1, now.AddSeconds(Math.Min(Math.Pow(2, wrong), LongestWait)));
    }

    public void Forget(Guid account) => known.Remove(account);
}
