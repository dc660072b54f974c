using Quendrix.Game.Core;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Alliance;

/// <summary>The word that the leaders have for everybody.</summary>
internal sealed class AllianceMessagePopup : BasePopup, IShowsModel
{
    private readonly MessageField message = new() { Text = AllianceManager.Instance.AllianceData!.Description };
    private readonly string before;

    public AllianceMessagePopup()
    {
        before = message.Text;
        Frame = new PopupFrame(Localize("al_message"))
        {
            Body = [message],
            Foot = [new Gap(), new TextButton(Localize("cancel"), Dismiss) { Weight = ButtonWeight.Outlined }, new TextButton(Localize("save"), Save)],
        };
    }

    /// <summary>Whoever leads no more can save nothing here.</summary>
    public void ShowModel()
    {
        if (IsOpen && !AllianceManager.Instance.IsLeader) base.Dismiss();
    }

    /// <summary>His own: another leader may have written something new meanwhile.</summary>
    private bool HasChanges => message.Text != before;

    /// <summary>Nothing that was written is thrown away by a press beside it.</summary>
    public override void Dismiss()
    {
        if (HasChanges) ConfirmPopup.Ask(Localize("al_discard_title"), Localize("al_discard_info"), base.Dismiss);
        else base.Dismiss();
    }

    private void Save()
    {
        if (HasChanges) AllianceManager.Instance.ChangeAllianceDescription(message.Text, base.Dismiss);
        else base.Dismiss();
    }
}
