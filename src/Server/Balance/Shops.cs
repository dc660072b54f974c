namespace Quendrix.Server.Balance;

/// <summary>What the shops sell and give away.</summary>
public static class Shops
{
    /// <summary>Videos that are watched for packs.</summary>
    public const int VideosPerDay = 20;
}
