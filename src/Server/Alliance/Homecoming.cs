using Quendrix.Server.Data;

namespace Quendrix.Server.Alliance;

/// <summary>What has become of a manager in his alliance, and he doesn't know it yet. It has his club's id.</summary>
[Kind("Homecoming")]
public sealed class Homecoming
{
    /// <summary>The alliance that has let the club in; null when that is known.</summary>
    public string? AcceptedBy { get; set; }

    /// <summary>The manager who is captain in his place; null while he is none, or still is one.</summary>
    public string? ReplacedBy { get; set; }
}
