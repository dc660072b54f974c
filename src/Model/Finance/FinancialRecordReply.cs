using Quendrix.Model.Ground;
using Quendrix.Model.Wire;

namespace Quendrix.Model.Finance;

/// <param name="Gates">What the next home match would bring, by the price of a ticket from 0 on.</param>
/// <param name="Gains">What the next level of each building would add to that at the best price.</param>
public sealed record FinancialRecordReply(FinancialData FinancialData, GateForecast[] Gates, Dictionary<FacilityType, decimal> Gains) : ServerReply;
