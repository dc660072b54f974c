using Quendrix.Engine;

namespace Quendrix.Game.Services;

/// <summary>Every video is there, and is watched to its end at once.</summary>
public sealed class LocalRewardedVideos : IRewardedVideos
{
    public bool IsAvailable(string placement) => true;

    public void Show(string placement, Action<bool> closed) => Stage.Current.Post(() => closed(true));
}
