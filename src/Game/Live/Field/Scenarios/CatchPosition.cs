using System.Numerics;

namespace Quendrix.Game.Live.Field.Scenarios;

/// <summary>Where a fielder gets the ball.</summary>
/// <param name="Ball">At his edge.</param>
/// <param name="DistanceAmount">His share of the way from the middle to the rope.</param>
internal readonly record struct CatchPosition(Vector2 Ball, Vector2 Fielder, float DistanceAmount);
