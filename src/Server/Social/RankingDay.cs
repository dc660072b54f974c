namespace Quendrix.Server.Social;

/// <summary>Who stood where in a ranking when somebody first looked on a day, and on the day before that.</summary>
public sealed class RankingDay
{
    public DateTime Day { get; set; }
    public Dictionary<Guid, int> Places { get; set; } = [];
    public Dictionary<Guid, int> Before { get; set; } = [];
}
