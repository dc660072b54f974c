using Quendrix.Server.Data;

namespace Quendrix.Server.Ground;

/// <summary>Who has helped a manager to build, and he doesn't know it yet. It has his club's id.</summary>
[Kind("HelpNews", CanBeLost = true)]
public sealed class HelpNews
{
    public List<string> Helpers { get; set; } = [];
}
