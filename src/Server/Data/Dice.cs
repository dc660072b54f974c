namespace Quendrix.Server.Data;

/// <summary>How often the world has asked for chance.</summary>
[Kind("Dice")]
internal sealed class Dice
{
    public int Thrown { get; set; }

    /// <summary>Numbers that are close to each other become ones that have nothing in common.</summary>
    public static uint Scatter(uint number)
    {
        number = (number ^ number >> 16) * 0x85ebca6b;
        number = (number ^ number >> 13) * 0xc2b2ae35;
        return number ^ number >> 16;
    }

    /// <summary>Seeds that follow each other would make chance that does, too: high, low, high, low.</summary>
    public Random Throw(int seed) => new((int)Scatter((uint)(seed * 1_000_003 + Thrown++)));
}
