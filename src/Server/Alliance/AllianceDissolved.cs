using Quendrix.Server.Events;

namespace Quendrix.Server.Alliance;

public sealed record AllianceDissolved(Guid Club, Guid Alliance) : Happening(Club);
