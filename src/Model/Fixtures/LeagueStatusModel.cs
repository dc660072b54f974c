using Quendrix.Model.Account;

namespace Quendrix.Model.Fixtures;

/// <summary>Where the season of a competition stands.</summary>
public sealed class LeagueStatusModel
{
    public CompetitiveType Type { get; set; }
    public LeagueStatus CurrentStatus { get; set; }
    public DateTime LeagueStartTimeStamp { get; set; }
    public DateTime LeagueEndTimeStamp { get; set; }
}
