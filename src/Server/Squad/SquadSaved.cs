using Quendrix.Server.Events;

namespace Quendrix.Server.Squad;

public sealed record SquadSaved(Guid Club) : Happening(Club);
