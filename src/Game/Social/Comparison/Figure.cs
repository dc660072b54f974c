namespace Quendrix.Game.Social.Comparison;

/// <summary>One club's part of a comparison.</summary>
/// <param name="Share">Of the bar beside it. The longer bar is the better one.</param>
internal readonly record struct Figure(string Text, float Share);
