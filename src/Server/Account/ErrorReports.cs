namespace Quendrix.Server.Account;

/// <summary>Errors that games have reported within an hour. All players together can't push the host's own lines out of his log.</summary>
internal sealed class ErrorReports
{
    private const int MostInAnHour = 100;

    private DateTime begin;
    private int count;

    /// <returns>What to write; null once it is enough.</returns>
    public string? Take(string report, DateTime now)
    {
        if (now - begin >= TimeSpan.FromHours(1) || now < begin) (begin, count) = (now, 0);
        return ++count switch
        {
            <= MostInAnHour => report,
            MostInAnHour + 1 => "Games report more errors. They are left out for the rest of the hour.",
            _ => null,
        };
    }
}
