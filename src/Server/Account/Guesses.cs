using Quendrix.Server.Actions;

namespace Quendrix.Server.Account;

/// <summary>
/// Wrong recovery words from one connection. A stranger who guesses hinders only himself, not the owner: there are a hundred
/// billion words, and with a new connection for every few he would need years.
/// </summary>
internal sealed class Guesses
{
    private const int Allowed = 5;
    private static readonly TimeSpan Remembered = TimeSpan.FromHours(1);

    private readonly List<DateTime> wrong = [];

    public void CheckAllowed(DateTime now)
    {
        wrong.RemoveAll(time => time + Remembered < now);
        Refusal.If(wrong.Count >= Allowed, "error_recovery_wait");
    }

    public void Count(DateTime now) => wrong.Add(now);
}
