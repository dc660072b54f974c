using System.Numerics;
using Quendrix.Model.Ground;
using SkiaSharp;

namespace Quendrix.Game.Ground.Scene;

/// <summary>All that decides how a building looks.</summary>
internal sealed record Look(FacilityType Facility, int Level, SKColor ClubColour, Matrix4x4 Place)
{
    /// <summary>What is being raised there.</summary>
    public FacilityType Construction { get; init; }

    public bool IsConstruction => Construction != FacilityType.None;

    /// <summary>The level of the field inside a stadium.</summary>
    public int Field { get; init; }

    /// <summary>The level of what shows its matches.</summary>
    public int Broadcasting { get; init; }
}
