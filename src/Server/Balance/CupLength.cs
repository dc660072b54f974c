namespace Quendrix.Server.Balance;

/// <summary>A kind of cup.</summary>
/// <param name="Minute">Of the hour at which it begins.</param>
/// <param name="Colour">Of its title.</param>
/// <param name="RivalGames">The most matches that one of the computer's clubs plays in it.</param>
/// <param name="Tokens">For the winner.</param>
/// <param name="Prizes">By place, in base money.</param>
public sealed record CupLength(int Hours, int Minute, string Colour, int RivalGames, int Tokens, double[] Prizes)
{
    public string Name => $"{Hours} Hour(s) Cup";

    /// <summary>When the one that runs has begun.</summary>
    public DateTime FindStart(DateTime now)
    {
        var offset = TimeSpan.FromMinutes(Minute).Ticks;
        var length = TimeSpan.FromHours(Hours).Ticks;
        return new DateTime((now.Ticks - offset) / length * length + offset, DateTimeKind.Utc);
    }
}
