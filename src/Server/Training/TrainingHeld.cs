using Quendrix.Server.Events;

namespace Quendrix.Server.Training;

/// <param name="Players">How many took part.</param>
public sealed record TrainingHeld(Guid Club, int Players) : Happening(Club);
