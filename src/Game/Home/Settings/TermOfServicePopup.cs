using Quendrix.Game.Ui.Popups;

namespace Quendrix.Game.Home.Settings;

/// <summary>The rules under which the game is played.</summary>
public sealed class TermOfServicePopup() : TextPopup(Localize("option_terms_of_service"), Localize("terms_of_service_content"));
