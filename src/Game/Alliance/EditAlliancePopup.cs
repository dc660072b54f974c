using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Alliance;

namespace Quendrix.Game.Alliance;

/// <summary>The captain changes what the alliance is called, which costs tokens, and whom it takes.</summary>
internal sealed class EditAlliancePopup : BasePopup, IShowsModel
{
    private readonly AllianceForm form;
    private readonly Amount fee = new(UIManager.IconType.Token);
    private readonly TextButton saveButton;

    public EditAlliancePopup()
    {
        saveButton = new TextButton(Localize("save"), Save) { Cost = fee };
        form = new AllianceForm(Manager.AllianceData) { Changed = ShowFee };
        Frame = new PopupFrame(Localize("al_edit"))
        {
            Body = [form], Foot = [new Gap(), new TextButton(Localize("cancel"), Dismiss) { Weight = ButtonWeight.Outlined }, saveButton],
        };
        ShowFee();
    }

    /// <summary>Whoever is captain no more can save nothing here.</summary>
    public void ShowModel()
    {
        if (IsOpen && Manager.Role != AllianceRole.Captain) base.Dismiss();
    }

    /// <summary>Nothing that was entered is thrown away by a press beside it.</summary>
    public override void Dismiss()
    {
        if (form.HasChanges) ConfirmPopup.Ask(Localize("al_discard_title"), Localize("al_discard_info"), base.Dismiss);
        else base.Dismiss();
    }

    private static AllianceManager Manager => AllianceManager.Instance;

    private int Fee => form.AllianceName == Manager.AllianceData?.Name ? 0 : DataManager.Instance.AllianceConfigHelper.GetTokenForChangeName();

    private void ShowFee()
    {
        if (form is null) return;
        (fee.Active, fee.Text) = (Fee > 0, $"{Fee}");
        (saveButton.Interactable, saveButton.Weight) = (form.IsNameUsable, Fee > 0 ? ButtonWeight.Gold : ButtonWeight.Main);
    }

    private void Save()
    {
        if (!form.HasChanges) Dismiss();
        else if (Purse.CheckTokens(Fee))
            ConfirmPopup.Ask(Localize("al_save_title"), Fee == 0 ? Localize("al_save_info") : Localize("al_rename_info", form.AllianceName), Send);
    }

    private void Send() =>
        Manager.UpdateAllianceInfo(form.AllianceName, form.IsPublic, form.AutoAccept, form.Level, base.Dismiss, form.Refuse);
}
