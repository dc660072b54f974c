using Quendrix.Server.Events;

namespace Quendrix.Server.Cup;

public sealed record CupEnded(Guid Club, int Place, DateTime Time) : Happening(Club);
