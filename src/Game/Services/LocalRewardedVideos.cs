namespace Quendrix.Game.Services;

/// <summary>Every video is there, short, and watched to its end.</summary>
public sealed class LocalRewardedVideos : IRewardedVideos
{
    public bool IsAvailable(string placement) => true;

    public void Show(string placement, Action<bool> closed) => StandIn.Show("video", Localize("stand_in_video"), () => closed(true));
}
