using Quendrix.Server.Events;

namespace Quendrix.Server.Account;

/// <summary>A club is played on another device from now on.</summary>
public sealed record AccountMoved(Guid Club) : Happening(Club);
