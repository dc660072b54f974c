using Quendrix.Server.Actions;
using Quendrix.Server.Data;

namespace Quendrix.Server.Account;

/// <summary>The videos that a manager has watched today.</summary>
[Kind("VideosOfDay")]
public sealed class VideosOfDay
{
    public DateTime Day { get; set; }
    public int Watched { get; set; }

    /// <summary>Refuses when it was the last one already.</summary>
    internal static void Count(Work work, ManagerAccount manager)
    {
        Refusal.If(work.Now < manager.User.NextVideo, "ads_not_available");
        var videos = work.GetOrAdd<VideosOfDay>(manager.User.ID);
        if (videos.Day < work.Now.Date) (videos.Day, videos.Watched) = (work.Now.Date, 0);
        if (++videos.Watched == Balance.Shops.VideosPerDay) manager.User.NextVideo = work.Now.Date.AddDays(1);
        work.Tell(new VideoWatched(manager.ClubId));
    }
}
