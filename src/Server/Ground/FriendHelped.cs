using Quendrix.Server.Events;

namespace Quendrix.Server.Ground;

/// <summary>A construction plan has shortened the work at a friend's ground.</summary>
public sealed record FriendHelped(Guid Club, Guid Friend) : Happening(Club);
