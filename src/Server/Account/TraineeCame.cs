using Quendrix.Server.Events;

namespace Quendrix.Server.Account;

/// <summary>Somebody has registered with this club's invitation.</summary>
public sealed record TraineeCame(Guid Club, Guid Trainee) : Happening(Club);
