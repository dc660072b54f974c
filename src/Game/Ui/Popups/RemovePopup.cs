using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Ui.Popups;

/// <summary>Asks before something is removed for good.</summary>
public sealed class RemovePopup : BasePopup
{
    private Action? callback;

    public RemovePopup() => Frame = new PopupFrame(Localize("remove_title"))
    {
        Body = [new Label { Text = Localize("remove_message"), Style = Lettering.Body, Wraps = true }],
        Foot =
        [
            new Gap(), new TextButton(Localize("cancel"), Dismiss) { Weight = ButtonWeight.Outlined },
            new TextButton(Localize("remove"), updateCurrent) { Weight = ButtonWeight.Danger, Icon = "remove" },
        ],
    };

    /// <param name="callbackFunction">Removes it.</param>
    public void SetRemoveData(Action callbackFunction) => callback = callbackFunction;

    private void updateCurrent()
    {
        Deactivate();
        callback?.Invoke();
    }
}
