using Newtonsoft.Json;

namespace Quendrix.Model.Rewards;

/// <summary>The item packs on sale, and what items do.</summary>
[JsonObject(MemberSerialization.Fields)]
public struct InAppItemConfig
{
    /// <summary>Cash items are worth this times the base money of the club's league level.</summary>
    public double BaseCashPerLevel;
    public Dictionary<string, InAppPackage>? InAppItemPackage;
    public int RestPackEffect;

    [JsonProperty("RestCircleEffect")]
    public int RestCycleEffect;

    [JsonProperty("RestPackUsedPerCircle")]
    public int RestPackUsedPerCycle;
    public List<HealthPackEffect>? HealthPackEffectValue;
    public List<MoralePackEffect>? MoralePackEffectValue;

    public readonly int MaxInjuryDays => Injuries.Select(row => row.Day).DefaultIfEmpty().Max();

    public readonly int MaxMoralePackRequired => Morale.Select(row => row.MoralePackUsed).DefaultIfEmpty().Max();

    private readonly List<HealthPackEffect> Injuries => HealthPackEffectValue ?? [];

    private readonly List<MoralePackEffect> Morale => MoralePackEffectValue ?? [];

    /// <summary>For so many points of condition.</summary>
    public readonly int GetRequiredRestPackToRecover(int condition) =>
        RestPackEffect > 0 ? (int)MathF.Ceiling((float)condition / RestPackEffect) : 0;

    /// <summary>An injury of a length that isn't listed costs as much as the dearest.</summary>
    public readonly int GetRequiredHealthPackForInjury(int days)
    {
        if (days == 0) return 0;
        var dearest = 0;
        foreach (var row in Injuries)
        {
            if (row.Day == days) return row.HealthPackUsed;
            dearest = Math.Max(dearest, row.HealthPackUsed);
        }
        return dearest;
    }

    /// <summary>The cheapest that recovers it all; 0 when nothing does.</summary>
    public readonly int GetRequiredMoralePackToRecover(int morale) =>
        Morale.Where(row => row.Effect >= morale)
            .Aggregate(0, (least, row) => least < 1 ? row.MoralePackUsed : Math.Min(least, row.MoralePackUsed));
}
