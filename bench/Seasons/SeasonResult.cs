namespace Quendrix.Bench.Seasons;

/// <summary>One season of one manager.</summary>
internal readonly record struct SeasonResult(int Level, int Wins, int Place, decimal Money, float Ability, int ManagerLevel, int Tokens);
