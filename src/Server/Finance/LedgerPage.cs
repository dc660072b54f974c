using Newtonsoft.Json;

namespace Quendrix.Server.Finance;

/// <summary>What came in and went out on one day, in thousands.</summary>
public sealed class LedgerPage
{
    public DateTime Day { get; set; }
    public Dictionary<Income, decimal> In { get; set; } = [];
    public Dictionary<Expense, decimal> Out { get; set; } = [];

    [JsonIgnore]
    public decimal Balance => In.Values.Sum() - Out.Values.Sum();

    public decimal Of(Income category) => In.GetValueOrDefault(category);

    public decimal Of(Expense category) => Out.GetValueOrDefault(category);

    internal void Add(Income category, decimal cash) => In[category] = Of(category) + cash;

    internal void Add(Expense category, decimal cash) => Out[category] = Of(category) + cash;

    internal void Add(LedgerPage other)
    {
        foreach (var (category, cash) in other.In) Add(category, cash);
        foreach (var (category, cash) in other.Out) Add(category, cash);
    }
}
