using Quendrix.Engine.Routines;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Ui.Scenes;

/// <summary>Asks whether the player really wants to leave.</summary>
public sealed class QuitConfirmationPopup : BasePopup
{
    public QuitConfirmationPopup() => Frame = new PopupFrame(Localize("exit"))
    {
        Body = [new Label { Text = Localize("want_to_quit"), Style = Lettering.Body, Wraps = true }],
        Foot =
        [
            new TextButton(Localize("exit"), () => Run(QuitApplication())) { Weight = ButtonWeight.Outlined }, new Gap(),
            new TextButton(Localize("keep_playing"), Deactivate),
        ],
    };

    private IEnumerator<Wait> QuitApplication()
    {
        Interactable = false;
        Stage!.Services.Preferences.Save();
        yield return Wait.Seconds(1);
        Stage.Quit();
    }
}
