using Quendrix.Model.Ground;
using Quendrix.Model.Wire;

namespace Quendrix.Model.Finance;

/// <param name="Gates">What the next home match would bring, by the price of a ticket from 0 on.</param>
/// <param name="Gains">What the next level of each building would add to that.</param>
public sealed record FinancialRecordReply(FinancialData FinancialData, GateForecast[] Gates, Dictionary<FacilityType, decimal> Gains) : ServerReply
{
    /// <summary>What tickets have to cost for it, where that isn't today's price: more seats are filled by cheaper ones.</summary>
    public Dictionary<FacilityType, int> GainPrices { get; init; } = [];
}
