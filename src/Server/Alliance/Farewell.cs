using Quendrix.Server.Data;

namespace Quendrix.Server.Alliance;

/// <summary>A club that was removed, or wasn't taken in, doesn't know it yet. It has the club's id.</summary>
[Kind("Farewell")]
public sealed class Farewell
{
    public string Alliance { get; set; } = "";

    /// <summary>It had only asked to join.</summary>
    public bool IsDeclined { get; set; }
}
