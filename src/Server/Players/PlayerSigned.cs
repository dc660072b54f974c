using Quendrix.Model.Players;
using Quendrix.Server.Events;

namespace Quendrix.Server.Players;

public sealed record PlayerSigned(Guid Club, PlayerData Player) : Happening(Club);
