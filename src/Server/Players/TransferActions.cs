using Quendrix.Model.Players;
using Quendrix.Server.Actions;

namespace Quendrix.Server.Players;

/// <summary>Who can be had.</summary>
public sealed class TransferActions : Feature
{
    public SpecialTransferReply GetSpecialTransferPlayer() => new(PremiumPool.Get(Work, Club));
}
