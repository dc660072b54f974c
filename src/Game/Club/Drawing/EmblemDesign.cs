using Quendrix.Engine.Drawing;

namespace Quendrix.Game.Club.Drawing;

/// <summary>What an emblem consists of, from the ground up.</summary>
/// <param name="Shape">Its outline by name; see <see cref="EmblemShapes"/>.</param>
internal sealed record EmblemDesign(string Shape, Fill Ground)
{
    /// <summary>Drawn around the shape.</summary>
    public Fill Frame { get; init; } = new(0xFFFFFFFF, 0xFFDDE4E1);

    /// <summary>Smaller than 1 where something stands out behind the frame.</summary>
    public float Scale { get; init; } = 1;

    /// <summary>Stands out behind the frame, in the whole box.</summary>
    public Layer[] Behind { get; init; } = [];

    /// <summary>Lies on the ground and takes light and shade with it.</summary>
    public Layer[] Field { get; init; } = [];

    /// <summary>Stands on the field, and may reach over the frame.</summary>
    public Layer[] Figures { get; init; } = [];
}
