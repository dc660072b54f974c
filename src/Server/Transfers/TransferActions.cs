using Quendrix.Server.Actions;

namespace Quendrix.Server.Transfers;

/// <summary>Who can be had.</summary>
public sealed class TransferActions : Feature
{
    public object GetSpecialTransferPlayer() => new { SpecialTransferPlayer = PremiumPool.Get(Work, Club) };
}
