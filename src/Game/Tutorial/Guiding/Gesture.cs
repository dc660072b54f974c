namespace Quendrix.Game.Tutorial.Guiding;

/// <summary>How she shows what she means.</summary>
internal enum Gesture
{
    None,

    /// <summary>As the player is to do it: a hand taps on one thing, or carries it to the second.</summary>
    Do,

    /// <summary>A hand beside each of them.</summary>
    Point,

    /// <summary>An arrow beside each of them, for what is only to be seen.</summary>
    Arrow,

    /// <summary>A hand goes round all of them.</summary>
    Round,
}
