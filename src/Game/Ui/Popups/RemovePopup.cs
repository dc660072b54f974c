using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Ui.Popups;

/// <summary>Asks before something is removed for good.</summary>
public sealed class RemovePopup : BasePopup
{
    private readonly Action remove;

    public RemovePopup(Action remove)
    {
        this.remove = remove;
        Frame = new PopupFrame(Localize("remove_title"))
        {
            Body = [new Label { Text = Localize("remove_message"), Style = Lettering.Body, Wraps = true }],
            Foot =
            [
                new Gap(), new TextButton(Localize("cancel"), Dismiss) { Weight = ButtonWeight.Outlined },
                new TextButton(Localize("remove"), Remove) { Weight = ButtonWeight.Danger, Icon = "remove" },
            ],
        };
    }

    private void Remove()
    {
        if (!IsOpen) return;
        Deactivate();
        remove();
    }
}
