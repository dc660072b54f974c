using System.Diagnostics;

namespace Quendrix.Model.Players;

/// <summary>How the pool of premium players changes, and what that costs.</summary>
public sealed class SpecialPlayerTransferConfig
{
    public int DayToResetPool { get; set; }

    /// <summary>Tokens for the first, second and later refresh.</summary>
    public List<int> ResetRateCost { get; set; } = [];

    /// <summary>Tokens that each bought player adds to the price of the others.</summary>
    public int PriceIncreasePerReset { get; set; }

    /// <summary>Refreshes beyond the list cost as much as the last.</summary>
    public int GetRefreshRateCost(int refreshCount)
    {
        if (ResetRateCost.Count > 0) return ResetRateCost[Math.Min(refreshCount, ResetRateCost.Count - 1)];
        Trace.TraceError("SpecialPlayerTransferConfig: ResetRateCost.Count is zero. Unable to GetRefreshRateCost().");
        return 0;
    }
}
