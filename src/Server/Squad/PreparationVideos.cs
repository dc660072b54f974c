using Quendrix.Model.Squad;
using Quendrix.Server.Actions;
using Quendrix.Server.Data;

namespace Quendrix.Server.Squad;

/// <summary>The videos with which a club has helped its squad on one day.</summary>
[Kind("PreparationVideos")]
public sealed class PreparationVideos
{
    public DateTime Day { get; set; }
    public int Watched { get; set; }

    /// <summary>Refuses when it was the last one already.</summary>
    internal static void Count(Work work, Guid club)
    {
        var videos = work.GetOrAdd<PreparationVideos>(club);
        if (videos.Day < work.Now.Date) (videos.Day, videos.Watched) = (work.Now.Date, 0);
        Refusal.If(videos.Watched >= Preparation.VideosPerDay, "error_no_more_videos");
        videos.Watched++;
    }
}
