namespace Quendrix.Server.Alliance;

/// <summary>A club that was removed doesn't know it yet. It has the club's id.</summary>
public sealed class Farewell
{
    public string Alliance { get; set; } = "";
}
