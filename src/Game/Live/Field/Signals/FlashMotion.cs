/*
 * Describes a flash as labels lying on each other, each with timed steps for scale and opacity. A
 * caller asks each label for its values at an age counted from the start of the flash, and Seconds
 * tells when the last one has faded.
 */
using Quendrix.Engine.Motion;

namespace Quendrix.Game.Live.Field.Signals;

/// <summary>How the letter and its two echoes grow and fade.</summary>
internal sealed record FlashMotion(IReadOnlyList<FlashMotion.Label> Labels)
{
    /// <summary>
    /// Must stay above Six and Four: static fields are set in the order of the text, and those
    /// would otherwise read null. The letter flashes up and is gone at 0.4, returns to 0.8 by 0.6
    /// and fades from 0.7 to 0.9.
    /// </summary>
    private static readonly Step[] QuickLetter = [new(0, 0.1f, 0, 1), new(0.1f, 0.3f, 1, 0), new(0.4f, 0.2f, 0, 0.8f), new(0.7f, 0.2f, 0.8f, 0)];
    private static readonly Step[] QuickEcho = [new(0.1f, 0.1f, 0, 1), new(0.2f, 0.3f, 1, 0), new(0.5f, 0.1f, 0, 0.5f), new(0.8f, 0.1f, 0.5f, 0)];
    private static readonly Step[] QuickLastEcho = [new(0.2f, 0.1f, 0, 1), new(0.3f, 0.3f, 1, 0)];

    public static readonly FlashMotion Wicket = new(
    [
        new([new(0, 0.8f, 1, 4), new(0.8f, 0.2f, 4, 2)],
            [new(0, 0.2f, 0, 1), new(0.2f, 0.6f, 1, 0), new(0.8f, 0.2f, 0, 0.8f), new(1.1f, 0.2f, 0.8f, 0)]),
        new([new(0.2f, 0.8f, 1, 4), new(0.9f, 0.2f, 4, 2)],
            [new(0.2f, 0.2f, 0, 1), new(0.4f, 0.6f, 1, 0), new(0.9f, 0.1f, 0, 0.5f), new(1, 0.1f, 0.5f, 0)]),
        new([new(0.4f, 0.8f, 1, 4)], [new(0.4f, 0.2f, 0, 1), new(0.6f, 0.6f, 1, 0)]),
    ]);

    public static readonly FlashMotion Six = new(
    [
        new([new(0, 0.4f, 1, 4), new(0.4f, 0.2f, 4, 3)], QuickLetter),
        new([new(0.1f, 0.4f, 1, 4), new(0.9f, 0.2f, 4, 2)], QuickEcho),
        new([new(0.2f, 0.4f, 1, 4)], QuickLastEcho),
    ]);

    public static readonly FlashMotion Four = new(
    [
        new([new(0, 0.4f, 1, 4), new(0.4f, 0.2f, 4, 2)], QuickLetter),
        new([new(0.1f, 0.4f, 1, 3)], QuickEcho),
        new([new(0.2f, 0.4f, 1, 3)], QuickLastEcho),
    ]);

    /// <summary>
    /// Only opacities count, since scaling doesn't show once a label has faded. Wicket lasts 1.3
    /// seconds, by the letter's step at 1.1.
    /// </summary>
    public float Seconds { get; } = Labels.SelectMany(static label => label.Opacities).Max(static step => step.Delay + step.Seconds);

    /// <summary>
    /// Delay counts from the start of the flash, not from the step before. Seconds must be above
    /// zero, because At divides by it.
    /// </summary>
    internal readonly record struct Step(float Delay, float Seconds, float From, float To);

    /// <summary>One of the letters that lie on each other. Of two steps at once the later one counts.</summary>
    internal sealed record Label(Step[] Scales, Step[] Opacities)
    {
        /// <summary>
        /// Before its first step a label has its plain size and is invisible.
        /// </summary>
        public (float Scale, float Opacity) At(float age) =>
            (At(Scales, age, EaseType.easeInOutQuad, before: 1), At(Opacities, age, EaseType.easeOutQuad, before: 0));

        private static float At(Step[] steps, float age, EaseType ease, float before)
        {
            var value = before;
            // Every step already begun overwrites the one before, so steps must be sorted by
            // Delay. After a step's end the share exceeds 1, and float.Lerp doesn't limit it;
            // staying at To depends on Easing.Apply.
            foreach (var step in steps)
                if (age >= step.Delay) value = float.Lerp(step.From, step.To, Easing.Apply(ease, (age - step.Delay) / step.Seconds));
            return value;
        }
    }
}
