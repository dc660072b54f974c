using System.Numerics;
using Quendrix.Engine.Layout;

namespace Quendrix.Engine.Text;

/// <summary>The place that a text has, and what it does there.</summary>
internal readonly record struct TextFrame(Vector2 Size)
{
    public bool Wraps { get; init; }

    /// <summary>Zero: any number.</summary>
    public int MaxLines { get; init; }

    public Align Horizontal { get; init; }

    public Align Vertical { get; init; }
}
