using Quendrix.Server.Data;

namespace Quendrix.Server.Shops;

/// <summary>The videos that a manager has watched for packs on one day.</summary>
[Kind("PackVideos")]
public sealed class PackVideos
{
    public DateTime Day { get; set; }
    public int Watched { get; set; }
}
