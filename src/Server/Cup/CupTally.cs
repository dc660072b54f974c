using Quendrix.Server.Data;

namespace Quendrix.Server.Cup;

/// <summary>How a manager's club has done in cups so far. It has the club's id.</summary>
[Kind("CupTally")]
public sealed class CupTally
{
    /// <summary>Matches.</summary>
    public int Played { get; set; }
    public int Won { get; set; }

    /// <summary>Cups that it took part in.</summary>
    public int Cups { get; set; }

    /// <summary>The last day on which it entered a cup or won one, and how many those were.</summary>
    public DateTime Day { get; set; }
    public int CupsThen { get; set; }
    public int TitlesThen { get; set; }

    /// <summary>Those that it has won are in its cabinet. Cups end while nobody looks, so some are counted days later.</summary>
    internal void Add(DateTime day, int cups = 0, int titles = 0)
    {
        Cups += cups;
        if (day > Day) (Day, CupsThen, TitlesThen) = (day, 0, 0);
        if (day == Day) (CupsThen, TitlesThen) = (CupsThen + cups, TitlesThen + titles);
    }
}
