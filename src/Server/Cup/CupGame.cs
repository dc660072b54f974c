namespace Quendrix.Server.Cup;

/// <summary>A match of a club in a cup.</summary>
public readonly record struct CupGame(DateTime Time, bool IsWon, int Runs);
