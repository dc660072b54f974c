using Quendrix.Server.Data;
using Quendrix.Server.Events;
using Quendrix.Server.Finance;

namespace Quendrix.Server.Alliance;

/// <summary>Rewards for the alliance go to its fund; without one nobody gets them.</summary>
internal sealed class FundRewards : IHearsOf<FundGained>
{
    public void Hear(Work work, FundGained happened)
    {
        if (Alliances.Of(work, happened.Club) is { } alliance) alliance.Fund += happened.Fund;
    }
}
