namespace Quendrix.Server.World;

/// <summary>How a match went. One side always has more runs.</summary>
public sealed record Score(bool HomeBatsFirst, Innings Home, Innings Away);
