namespace Quendrix.Model.Fixtures;

/// <summary>Who has won a match that wasn't played, for the other club had left its alliance.</summary>
public enum Walkover
{
    /// <summary>It is played.</summary>
    None,
    Home,
    Away,

    /// <summary>Both clubs have left, or it couldn't be played.</summary>
    Nobody,
}
