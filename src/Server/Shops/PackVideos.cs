namespace Quendrix.Server.Shops;

/// <summary>The videos that a manager has watched for packs on one day.</summary>
public sealed class PackVideos
{
    public DateTime Day { get; set; }
    public int Watched { get; set; }
}
