using Quendrix.Server.Events;

namespace Quendrix.Server.Account;

public sealed record VideoWatched(Guid Club) : Happening(Club);
