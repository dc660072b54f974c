namespace Quendrix.Game.Services;

/// <summary>Videos that players watch for a reward. Answers come on a later frame.</summary>
public interface IRewardedVideos
{
    bool IsAvailable(string placement);

    /// <param name="closed">Told whether the reward was earned.</param>
    void Show(string placement, Action<bool> closed);
}
