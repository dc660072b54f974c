using Quendrix.Model.Wire;

namespace Quendrix.Model.Finance;

/// <param name="Gates">What the next home match would bring, by the price of a ticket from 0 on.</param>
public sealed record FinancialRecordReply(FinancialData FinancialData, GateForecast[] Gates) : ServerReply;
