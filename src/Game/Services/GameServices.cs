using Quendrix.Game.Core;

namespace Quendrix.Game.Services;

/// <summary>What other companies do for the game. Each has a local stand-in that behaves like the real thing.</summary>
public sealed class GameServices : Singleton<GameServices>
{
    public ISocialLogin SocialLogin { get; set; } = new LocalSocialLogin();

    public IRewardedVideos RewardedVideos { get; set; } = new LocalRewardedVideos();

    public IInvitationLinks InvitationLinks { get; set; } = new LocalInvitationLinks();
}
