using Quendrix.Model.Club;

namespace Quendrix.Model.Cup;

/// <summary>A club has won a big reward of the day.</summary>
public sealed class CupFeedEntry
{
    public DateTime DateTime { get; set; }
    public Guid ClubID { get; set; }
    public ClubEmblemData? ClubEmblem { get; set; }
    public string ClubName { get; set; } = "";
    public int DailyWinCount { get; set; }
    public DailyCupReward DailyCupReward { get; set; } = new();

    /// <summary>2 for a reward that was doubled.</summary>
    public int Multiply { get; set; } = 1;
}
