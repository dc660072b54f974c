using Quendrix.Model.Rewards;
using Quendrix.Model.Wire;
using Quendrix.Server.Actions;
using Quendrix.Server.Finance;

namespace Quendrix.Server.Rewards;

/// <summary>Pays for videos that were watched for a pack.</summary>
public sealed class VideoActions : Feature
{
    public ServerReply WatchVideoAds(string placementName)
    {
        if (!Balance.Videos.Packs.TryGetValue(placementName, out var pack)) throw new Refusal("No video earns that.");
        var videos = Work.GetOrAdd<PackVideos>(UserId);
        if (videos.Day < Now.Date) (videos.Day, videos.Watched) = (Now.Date, 0);
        Refusal.If(videos.Watched >= Balance.Videos.PacksPerDay, "ads_not_available");
        videos.Watched++;
        Purse.Receive(Income.Gift, Goods.Of(pack.Reward, pack.Amount));
        return new ServerReply();
    }
}
