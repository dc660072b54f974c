namespace Quendrix.Model.Live;

partial class LiveStats
{
    /// <summary>How a batsman's innings ended.</summary>
    public sealed class OutReason
    {
        /// <summary>
        /// One of the five dismissals; <see cref="MatchRecordEvent.Event.UNDEFIND"/> for who never came in, an assignment for who
        /// was still in at the end.
        /// </summary>
        public MatchRecordEvent.Event OutEvent { get; set; }

        /// <summary>
        /// "batsman|bowler|fielder" when stumped, bowled or leg before, "batsman|fielder|bowler" when caught or run out; the empty
        /// id stands for nobody.
        /// </summary>
        public string AdditionalActors { get; set; } = "";
    }
}
