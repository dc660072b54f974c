namespace Quendrix.Model.Rewards;

/// <summary>The new totals that replies carry as "CurrentInAppItem". A count that is missing leaves the old one.</summary>
public struct InAppItemCounts
{
    public decimal? Cash;
    public decimal? Token;
    public decimal? HealthPacks;
    public decimal? MoralePacks;

    /// <summary>Rest packs.</summary>
    public decimal? RecoveryPacks;
}
