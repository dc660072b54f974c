using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Alliance;

/// <summary>The word that the leaders have for everybody.</summary>
internal sealed class AllianceMessagePopup : BasePopup
{
    private readonly MessageField message = new() { Text = AllianceManager.Instance.AllianceData!.Description };

    public AllianceMessagePopup() => Frame = new PopupFrame(Localize("al_message"))
    {
        Body = [message],
        Foot = [new Gap(), new TextButton(Localize("cancel"), Dismiss) { Weight = ButtonWeight.Outlined }, new TextButton(Localize("save"), Save)],
    };

    private void Save()
    {
        if (message.Text != AllianceManager.Instance.AllianceData?.Description)
            AllianceManager.Instance.ChangeAllianceDescription(message.Text);
        Dismiss();
    }
}
