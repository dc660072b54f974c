using Quendrix.Model.Finance;
using Quendrix.Model.Rewards;

namespace Quendrix.Model.Shops;

/// <summary>A gift to all managers, as the published sheet names it. The name is its identity.</summary>
public sealed record CompensationSingleReceivedData(string CompensateName)
{
    public string Title { get; init; } = "";
    public string Message { get; init; } = "";

    /// <summary>Stands above the gifts.</summary>
    public string ItemMessage { get; init; } = "";
    public DateTime StartDateTime { get; init; }

    /// <summary>The last day on which it can be claimed.</summary>
    public DateTime EndDateTime { get; init; }
    public int Token { get; init; }

    /// <summary>Times the base money of a club's league level.</summary>
    public int CashMultiple { get; init; }
    public int HealthPack { get; init; }
    public int MoralePack { get; init; }
    public int RestPack { get; init; }

    public bool IsActive(DateTime now) => StartDateTime <= now && now.Date <= EndDateTime;

    public Goods GetGoods(in InAppItemConfig items, double baseMoney) => new()
    {
        Tokens = Token,
        Cash = (decimal)BaseMoney.GetActualCash(baseMoney, CashMultiple, items),
        HealthPacks = HealthPack,
        MoralePacks = MoralePack,
        RestPacks = RestPack,
    };
}
