using static Quendrix.Model.Alliance.AllianceConfigKeys;

namespace Quendrix.Server.Balance;

/// <summary>How the alliance league is played.</summary>
static partial class AllianceRules
{
    /// <summary>Clubs that play for an alliance, and members that it needs to take part.</summary>
    public static readonly int Teams = Settings[defaultTeamMatch];

    /// <summary>When the two matches of a day begin, one after the other.</summary>
    public static readonly TimeSpan Morning = TimeSpan.FromHours(Settings[defaultMorningMatchStart]),
        Evening = TimeSpan.FromHours(Settings[defaultEveningMatchStart]);

    /// <summary>From the beginning of one club's match to that of the next.</summary>
    public static readonly TimeSpan MatchSlot = TimeSpan.FromMinutes(Settings[defaultMatchSlot]);

    public static readonly TimeSpan MatchLength = TimeSpan.FromMinutes(Settings[matchDurationInMinute]);
}
