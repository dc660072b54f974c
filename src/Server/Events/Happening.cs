namespace Quendrix.Server.Events;

/// <summary>Something that a club has done or met with. Whoever tells of it needn't know who counts it.</summary>
/// <param name="Club">Whose it is.</param>
public abstract record Happening(Guid Club);
