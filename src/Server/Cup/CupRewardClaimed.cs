using Quendrix.Server.Events;

namespace Quendrix.Server.Cup;

/// <summary>For the wins of a day.</summary>
public sealed record CupRewardClaimed(Guid Club) : Happening(Club);
