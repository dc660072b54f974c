using Quendrix.Server.Data;

namespace Quendrix.Server.Players;

/// <summary>The videos for which a club has got other premium players, since new ones came by themselves.</summary>
[Kind("PremiumVideos", CanBeLost = true)]
public sealed class PremiumVideos
{
    public int Watched { get; set; }
}
