using Newtonsoft.Json;

namespace Quendrix.Server.Live.Engine;

/// <summary>Who played for a side. Other records know players by their place in the first list.</summary>
/// <param name="Players">The eleven in batting order, then the substitutes.</param>
/// <param name="Effort">What the match took from each one's condition.</param>
/// <param name="Batters">The batting order, with the substitutes who came before their turn.</param>
/// <param name="Bowlers">The bowler of each of the twenty overs.</param>
public sealed record SideLog(List<Guid> Players, List<float> Effort, List<int> Batters, List<int> Bowlers)
{
    /// <summary>Whoever was on the field, if only for a ball.</summary>
    [JsonIgnore]
    public IEnumerable<Guid> WhoPlayed =>
        Players.Zip(Effort).Where(static player => player.Second > 0).Select(static player => player.First);

    public List<Guid> GetBatters() => Batters.ConvertAll(number => Players[number]);

    public List<Guid> GetBowlers() => Bowlers.ConvertAll(number => Players[number]);
}
