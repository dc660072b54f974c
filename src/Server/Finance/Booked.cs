using Quendrix.Server.Events;

namespace Quendrix.Server.Finance;

/// <summary>A club has more or less than before.</summary>
internal sealed record Booked(Guid Club) : Happening(Club);
