using Quendrix.Server.Events;

namespace Quendrix.Server.Account;

/// <summary>All that his game begins with could be read and told.</summary>
public sealed record ManagerLoggedIn(Guid Club) : Happening(Club);
