using Newtonsoft.Json;
using Quendrix.Server.World;

namespace Quendrix.Server.Live.Engine;

/// <summary>How one innings went, in play order.</summary>
/// <param name="Keeper">Who kept the wicket at its beginning.</param>
public sealed record InningsLog(
    int Keeper, [property: JsonConverter(typeof(DeliveriesConverter))] List<Delivery> Deliveries, List<Injury> Injuries)
{
    [JsonIgnore]
    public Innings Score => new(
        Deliveries.Sum(static delivery => delivery.Runs), Deliveries.Count(static delivery => delivery.IsWicket),
        Deliveries.Count(static delivery => !delivery.IsExtra));
}
