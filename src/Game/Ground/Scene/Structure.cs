using System.Numerics;
using Quendrix.Engine.Solids;
using Quendrix.Model.Ground;
using SkiaSharp;

namespace Quendrix.Game.Ground.Scene;

/// <summary>A building with all that belongs to it, in its own metres, its front towards the south.</summary>
internal sealed class Structure(SKColor clubColour)
{
    public Solid Solid { get; } = new();

    public Plan Plan { get; } = new();

    public SKColor ClubColour => clubColour;

    /// <summary>Where the lines of its facilities' labels end.</summary>
    public Dictionary<FacilityType, Vector3> Anchors { get; } = [];

    /// <summary>Each building draws equal numbers at each start, so that it always looks as before.</summary>
    public Random Chance { get; } = new(7);
}
