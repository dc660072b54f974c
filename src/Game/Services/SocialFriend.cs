namespace Quendrix.Game.Services;

/// <summary>A friend of the player's at a social network, who plays too.</summary>
public sealed record SocialFriend(string Name, string Id);
