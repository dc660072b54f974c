using Newtonsoft.Json;
using Quendrix.Model.Fixtures;

namespace Quendrix.Model.Live;

/// <summary>Something that happened on a ball.</summary>
/// <param name="MainActor">The player or club that it is about; empty when nobody.</param>
/// <param name="eventRawDetail">What else belongs to it, see <see cref="Event"/>.</param>
public readonly partial record struct MatchRecordEvent(
    Guid MainActor, MatchRecordEvent.Event EventType, int Inning, int Over, int Ball, string? eventRawDetail = null)
{
    public MatchRecordEvent(MatchTimeLine ball, Event type, Guid actor = default, string? detail = null)
        : this(actor, type, ball.Inning, ball.Over, ball.Ball, detail)
    {
    }

    [JsonIgnore]
    public MatchTimeLine Timeline => new(Inning, Over, Ball);
}
