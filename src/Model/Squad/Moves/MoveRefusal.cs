namespace Quendrix.Model.Squad.Moves;

/// <summary>Why a player can't go somewhere.</summary>
/// <param name="Reason">The key of a text that says it in a few words; empty when the two places have nothing to do with each
/// other.</param>
/// <param name="Player">The one who is in the way, if any.</param>
public sealed record MoveRefusal(string Reason = "", Guid Player = default)
{
    /// <summary>Nobody would expect anything to happen.</summary>
    public static readonly MoveRefusal Unrelated = new();
}
