using Quendrix.Server.Actions;

namespace Quendrix.Server.Players;

/// <summary>Who can be had.</summary>
public sealed class TransferActions : Feature
{
    public object GetSpecialTransferPlayer() => new { SpecialTransferPlayer = PremiumPool.Get(Work, Club) };
}
