namespace Quendrix.Server.World;

/// <summary>What one side scored, and how long it batted.</summary>
public record struct Innings(int Runs, int Wickets, int Balls);
