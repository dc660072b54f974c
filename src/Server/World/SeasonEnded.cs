using Quendrix.Server.Events;

namespace Quendrix.Server.World;

/// <param name="Level">Of the league that it was.</param>
public sealed record SeasonEnded(Guid Club, int Place, int Level) : Happening(Club);
