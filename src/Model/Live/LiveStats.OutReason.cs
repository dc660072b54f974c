using Newtonsoft.Json;
using static Quendrix.Model.Live.MatchRecordEvent;

namespace Quendrix.Model.Live;

partial class LiveStats
{
    /// <summary>How a batsman's innings ended.</summary>
    public sealed class OutReason
    {
        /// <summary>
        /// One of the five dismissals; undefined for who never came in, the assignment as a batsman for who wasn't out.
        /// </summary>
        public Event OutEvent { get; set; }

        /// <summary>
        /// "batsman|bowler|fielder" when stumped, bowled or leg before, "batsman|fielder|bowler" when caught or run out; the empty
        /// id stands for nobody.
        /// </summary>
        public string AdditionalActors { get; set; } = "";

        [JsonIgnore]
        public bool IsOut => OutEvent is >= Event.BATSMAN_OUT_STUMPED and <= Event.BATSMAN_OUT_LBW;

        [JsonIgnore]
        public Guid Bowler => ActorAt(BowlerComesLast(OutEvent) ? 2 : 1);

        /// <summary>Who is credited with the dismissal.</summary>
        [JsonIgnore]
        public Guid OutMaker => ActorAt(BowlerComesLast(OutEvent) ? 1 : 2);

        public static OutReason Of(LiveActionData dismissal)
        {
            var (first, second) = BowlerComesLast(dismissal.EventID)
                ? (dismissal.OutMaker, dismissal.Bowler)
                : (dismissal.Bowler, dismissal.OutMaker);
            return new OutReason { OutEvent = dismissal.EventID, AdditionalActors = $"{dismissal.Actor}|{first}|{second}" };
        }

        private static bool BowlerComesLast(Event dismissal) => dismissal is Event.BATSMAN_OUT_RUN or Event.BATSMAN_OUT_CAUGHT;

        private Guid ActorAt(int index) =>
            Guid.TryParse(AdditionalActors.Split('|').ElementAtOrDefault(index), out var actor) ? actor : Guid.Empty;
    }
}
