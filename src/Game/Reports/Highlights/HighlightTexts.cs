/*
 * Derives from one recorded moment what a highlight row displays: a token or an icon, a name, a
 * detail line and, for a substitution, the newcomer. Nothing is stored; the properties work it out
 * from the moment and look players up in the match at each call. Detail tests for a dismissal
 * first, then an injury, a substitution and a milestone, and is empty for the rest.
 */
using Quendrix.Engine.Text;
using Quendrix.Game.Reports.Scorecard;
using Quendrix.Model.Live;
using Quendrix.Model.Players;
using Quendrix.Model.Reports;
using static Quendrix.Model.Live.MatchRecordEvent;

namespace Quendrix.Game.Reports.Highlights;

/// <summary>A moment of a match in words.</summary>
internal readonly struct HighlightTexts(IMatchReportDataProvider match, HilightNodeData moment)
{
    /// <summary>In place of the token, where a ball says nothing.</summary>
    public string? Icon => IsInjury ? "status_injury" : moment.eventType == Event.PLAYER_OUT ? "substitution" : null;

    /// <summary>The player who comes in by a substitution, and his team.</summary>
    public (TeamData Team, PlayerData Player)? Newcomer
    {
        get
        {
            if (moment.eventType != Event.PLAYER_OUT) return null;
            var id = Player("{playerIn}");
            // Searches the home squad first, then the away squad; null if neither has the id.
            return match.HomeTeam.Squad.GetPlayerData(id) is { } host ? (match.HomeTeam, host)
                : match.AwayTeam.Squad.GetPlayerData(id) is { } guest ? (match.AwayTeam, guest) : null;
        }
    }

    /// <summary>
    /// A wicket goes before runs, and runs before a milestone: a four that completes a fifty shows
    /// "4", while Detail still tells of the fifty. Scores up to 3 leave only the milestone, or
    /// nothing.
    /// </summary>
    public string Token => IsOut ? ScoreTicker.Wicket : moment.score > 3 ? $"{moment.score}" : Milestone;

    public string Name => match.GetNameFromID(moment.eventType == Event.PLAYER_OUT ? Player("{playerIn}") : moment.mainActor);

    /// <summary>For a rich label.</summary>
    public string Detail => moment switch
    {
        _ when IsOut => DismissalTexts.Of(match, moment.eventType, Player("{outMaker}"), Player("{bowler}")),
        _ when IsInjury => Localize("highlight_injured"),
        { eventType: Event.PLAYER_OUT } => Localize("highlight_comes_for", Markup.Escape(match.GetNameFromID(moment.mainActor))),
        _ when Milestone.Length > 0 => Localize("highlight_milestone", Milestone),
        _ => "",
    };

    /// <summary>
    /// A range over the enum: it relies on the order of the members, and one inserted between these
    /// two would count as a dismissal.
    /// </summary>
    private bool IsOut => moment.eventType is >= Event.BATSMAN_OUT_STUMPED and <= Event.BATSMAN_OUT_LBW;

    private bool IsInjury => moment.eventType is >= Event.FIELDER_INJURIES and <= Event.WICKETKEEPER_INJURIES;

    private string Milestone => moment.additionalActors.GetValueOrDefault("{achieved}") switch
    {
        "{thirty}" => "30",
        "{fifty}" => "50",
        "{century}" => "100",
        _ => "",
    };

    /// <summary>
    /// A missing or unreadable id becomes the empty Guid, so callers needn't handle a failed parse.
    /// </summary>
    private Guid Player(string part) =>
        Guid.TryParse(moment.additionalActors.GetValueOrDefault(part), out var player) ? player : Guid.Empty;
}
