using Quendrix.Game.Ui.Popups;

namespace Quendrix.Game.Home.Settings;

/// <summary>Whose fonts, icons and flags the game shows, with their licences.</summary>
public sealed class CreditsPopup : TextPopup
{
    public override void Activate()
    {
        base.Activate();
        Show(Localize("option_credits"), Stage!.Services.Assets.ReadText("data/credits.txt"));
    }
}
