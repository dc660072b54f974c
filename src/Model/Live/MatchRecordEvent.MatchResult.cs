namespace Quendrix.Model.Live;

partial record struct MatchRecordEvent
{
    /// <summary>How a match ended for a club, as <see cref="Event.TEAM_RESULT"/> spells it.</summary>
    public enum MatchResult
    {
        WIN_NORMAL,
        WIN_TIE,
        WIN_BYE,
        DRAW,
        LOSE,
    }
}
