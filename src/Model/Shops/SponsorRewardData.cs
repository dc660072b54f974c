using Quendrix.Model.Rewards;

namespace Quendrix.Model.Shops;

/// <summary>A sponsor's present, before videos multiply it.</summary>
public sealed record SponsorRewardData
{
    public int Tokens { get; init; }

    /// <summary>In thousands.</summary>
    public int Cash { get; init; }
    public int RestPacks { get; init; }
    public int HealthPacks { get; init; }
    public int MoralePacks { get; init; }

    /// <summary>When the next free one is there.</summary>
    public DateTime NextAvailableSponsorReward { get; init; }

    /// <summary>Videos that were watched to have more of it.</summary>
    public int CurrentWatchingAdsCount { get; init; }

    /// <summary>Each video adds the whole present once more.</summary>
    public Goods GetGoods() =>
        new Goods { Tokens = Tokens, Cash = Cash, RestPacks = RestPacks, HealthPacks = HealthPacks, MoralePacks = MoralePacks } * (CurrentWatchingAdsCount + 1);
}
