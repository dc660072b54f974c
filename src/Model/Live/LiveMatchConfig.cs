/*
 * Keeps match settings as minutes and a ball count; only fields are serialized, so the second
 * values, which are properties, are worked out on each read and stay out of the JSON.
 */
using Newtonsoft.Json;

namespace Quendrix.Model.Live;

[JsonObject(MemberSerialization.Fields)]
public struct LiveMatchConfig
{
    public int MatchDurationInMinute;
    public int TutorialMatchDurationInMinute;
    public int TotalBallToShow;

    /// <summary>How long before a match its squad can't be changed any more.</summary>
    public int DisableRequestBeforeMatchStartInMinute;

    public readonly int MatchDurationInSeconds => MatchDurationInMinute * 60;
    public readonly int TutorialMatchDurationInSeconds => TutorialMatchDurationInMinute * 60;
    public readonly int DisableRequestBeforeMatchStartInSeconds => DisableRequestBeforeMatchStartInMinute * 60;
}
