using System.Numerics;

namespace Quendrix.Engine.Solids;

/// <summary>An eye in space that never leans to a side. Space is left-handed: x to the right, y up, z ahead.</summary>
/// <param name="FieldOfView">From the lower to the upper edge, in degrees.</param>
public readonly record struct Camera(Vector3 Position, Vector3 LookAt, float FieldOfView);
