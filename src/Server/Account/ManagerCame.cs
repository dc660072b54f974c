using Quendrix.Server.Events;

namespace Quendrix.Server.Account;

/// <summary>For the first time on a day.</summary>
public sealed record ManagerCame(Guid Club) : Happening(Club);
