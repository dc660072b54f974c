namespace Quendrix.Server.Live.Engine;

/// <summary>The way of a hit ball from the striker, first through the air and then along the ground. In metres and seconds.</summary>
/// <param name="Angle">0 is back over the bowler, positive the leg side.</param>
/// <param name="Carry">How far it flies; 0 when it never leaves the ground.</param>
/// <param name="Hang">How long it flies.</param>
/// <param name="Roll">How much further it would roll.</param>
internal readonly record struct Shot(double Angle, double Carry, double Hang, double Roll)
{
    /// <summary>What the grass takes from a ball's speed each second.</summary>
    private const double Friction = 3.5;

    private readonly double speed = Math.Sqrt(2 * Friction * Roll);

    public (double X, double Y) Direction { get; } = (Math.Sin(Angle), -Math.Cos(Angle));

    public double End => Carry + Roll;

    /// <summary>When the ball has come so far along the ground.</summary>
    public double TimeTo(double way) =>
        Hang + (speed - Math.Sqrt(Math.Max(speed * speed - 2 * Friction * (way - Carry), 0))) / Friction;
}
