namespace Quendrix.Game.Notifications;

/// <summary>One time at which a <see cref="Reminder"/> has something to say.</summary>
/// <param name="Delay">From now. What is over already is left out.</param>
public sealed record Occasion(TimeSpan Delay, string Message, string Title = Occasion.GameName)
{
    public const string GameName = "Quendrix";

    /// <summary>What it is about, as ("MatchId", its id).</summary>
    public (string Key, string Value)? About { get; init; }
}
