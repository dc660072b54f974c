namespace Quendrix.Game.Services;

/// <summary>A link through which somebody came to the game.</summary>
/// <param name="IsReinstall">The game had been on this device before.</param>
/// <param name="Parameters">What the inviting manager's game wrote into the link. Anybody can write one.</param>
public sealed record Invitation(string Token, bool IsReinstall, IReadOnlyDictionary<string, string> Parameters)
{
    /// <summary>Of the parameter that names the club of the inviting manager, and of the setting that remembers it.</summary>
    public const string mentorClubIDKey = "MentorClubID";

    /// <summary>The setting that remembers who registered on this device: the rewards of an invitation are his.</summary>
    public const string referralUserIDKey = "ReferralUserID";
}
