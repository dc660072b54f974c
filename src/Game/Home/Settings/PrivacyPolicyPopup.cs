using Quendrix.Game.Ui.Popups;

namespace Quendrix.Game.Home.Settings;

/// <summary>What is known about a player, and who knows it.</summary>
public sealed class PrivacyPolicyPopup() : TextPopup(Localize("option_privacy_policy"), Localize("privacy_policy_content"));
