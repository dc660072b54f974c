using Quendrix.Engine.Drawing;
using SkiaSharp;

namespace Quendrix.Game.Club.Drawing;

/// <summary>What a jersey consists of.</summary>
/// <param name="Trim">Collar and cuffs.</param>
/// <param name="Chest">The colours below the number.</param>
internal sealed record JerseyDesign(JerseyCut Cut, Fill Cloth, Fill Trim, params SKColor[] Chest)
{
    /// <summary>Printed on the trunk.</summary>
    public Layer[] Body { get; init; } = [];

    /// <summary>Printed on the left sleeve and, mirrored, on the right one.</summary>
    public Layer[] Sleeves { get; init; } = [];

    /// <summary>Where the sleeves aren't of the trunk's cloth.</summary>
    public Fill? SleeveCloth { get; init; }

    /// <summary>Where the right sleeve isn't as the left one.</summary>
    public Fill? RightSleeveCloth { get; init; }
}
