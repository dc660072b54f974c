namespace Quendrix.Server.Data;

/// <summary>
/// A table that the server publishes for the game. Found by itself. A file "Sheets/NAME.csv" in the server's folder wins over the
/// lines here.
/// </summary>
internal abstract class Sheet
{
    public abstract string Name { get; }

    /// <summary>Names of the columns first.</summary>
    protected abstract IEnumerable<string> MakeLines(DateTime now);

    /// <summary>What the game reads, for the server to go by the same.</summary>
    public string Read(string folder, DateTime now) => Read(folder, Name, () => MakeLines(now));

    public static string Read(string folder, string name, Func<IEnumerable<string>> makeLines)
    {
        var replacement = Path.Combine(folder, "Sheets", name + ".csv");
        return string.Join("\r\n", File.Exists(replacement) ? File.ReadAllLines(replacement) : makeLines());
    }
}
