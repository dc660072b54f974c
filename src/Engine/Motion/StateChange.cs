namespace Quendrix.Engine.Motion;

/// <summary>
/// Leads a <see cref="StatePlayer"/> to another state: at once when a trigger or a flag says so; without them at the end of the state
/// that it is from.
/// </summary>
public sealed record StateChange(string To)
{
    /// <summary>Null: from any state.</summary>
    public string? From { get; init; }

    public string? Trigger { get; init; }

    /// <summary>A flag that has to be set.</summary>
    public string? If { get; init; }

    /// <summary>A flag that mustn't be set.</summary>
    public string? IfNot { get; init; }

    internal bool WaitsForEnd => (Trigger ?? If ?? IfNot) is null;
}
