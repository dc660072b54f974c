using Quendrix.Server.Events;

namespace Quendrix.Server.Club;

/// <summary>A trophy or a gift has come.</summary>
public sealed record CabinetFilled(Guid Club) : Happening(Club);
