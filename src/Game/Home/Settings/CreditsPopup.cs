using Quendrix.Game.Ui.Popups;

namespace Quendrix.Game.Home.Settings;

/// <summary>Whose fonts, icons and flags the game shows, with their licences.</summary>
public sealed class CreditsPopup() : TextPopup(Localize("option_credits"), Engine.Stage.Current.Services.Assets.ReadText("data/credits.txt"));
