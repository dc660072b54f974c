namespace Quendrix.Server.Data;

/// <summary>How often the world has asked for chance.</summary>
[Kind("Dice")]
internal sealed class Dice
{
    public int Thrown { get; set; }
}
