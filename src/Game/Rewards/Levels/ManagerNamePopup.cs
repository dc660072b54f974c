using Quendrix.Engine.Text;
using Quendrix.Game.Account;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Strings;

namespace Quendrix.Game.Rewards.Levels;

/// <summary>What the manager wants to be called.</summary>
public sealed class ManagerNamePopup : BasePopup
{
    private const int LongestName = 30;

    private readonly InputField inputManagerName = new() { CharacterLimit = LongestName, Clean = StringUtilHelper.RemoveSpecialCharacters };
    private readonly TextButton confirm;

    public ManagerNamePopup()
    {
        confirm = new TextButton(Localize("confirm"), Rename);
        Frame = new PopupFrame(Localize("manager_name_title"))
        {
            Body = [new Field(Localize("manager_name_title"), inputManagerName)],
            Foot = [new Gap(), new TextButton(Localize("cancel"), Dismiss) { Weight = ButtonWeight.Outlined }, confirm],
        };
        inputManagerName.Text = Known;
        inputManagerName.Changed.Add(Check);
        Check(Known);
    }

    private static string Known => UserManager.Instance.ClubData!.ManagerName;

    private void Check(string text) => confirm.Interactable = text.Trim() is { Length: > 0 } name && name != Known;

    private void Rename() => UserManager.Instance.WhenClubIsFree(() =>
        NetworkController.Instance.ChangeManagerName(inputManagerName.Text.Trim()).WithLoader().Then(_ =>
        {
            Dismiss();
            IPageMenu.Current?.ShowBackDropPopup(Localize("change_managername_success"));
            UIManager.inst!.Show(new RecoveryWordPopup("recovery_word_name"));
        }));
}
