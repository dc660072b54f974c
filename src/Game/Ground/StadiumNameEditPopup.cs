using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Strings;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Ground;

/// <summary>Gives the stadium another name, for tokens.</summary>
public sealed class StadiumNameEditPopup : BasePopup
{
    private readonly InputField inputField = new() { CharacterLimit = 30, Clean = StringUtilHelper.RemoveSpecialCharacters };
    private readonly TextButton confirmButton;

    public StadiumNameEditPopup()
    {
        confirmButton = new TextButton(Localize("confirm"), ChangeStadiumName) { Cost = new Amount(IconType.Token, Price) };
        Frame = new PopupFrame(Localize("rename_stadium"))
        {
            Body = [new Field(Localize("stadium_name"), inputField)],
            Foot = [new Gap(), new TextButton(Localize("cancel"), Dismiss) { Weight = ButtonWeight.Outlined }, confirmButton],
        };
        inputField.Text = StadiumName;
        inputField.Changed.Add(_ => Check());
        Check();
    }

    private static int Price => DataManager.Instance.GameSettings.TokenCostForChangeStadiumDetail;

    private static string StadiumName => UserManager.Instance.ClubData!.StadiumName;

    private string Typed => inputField.Text.Trim();

    private void Check()
    {
        confirmButton.Interactable = Typed.Length > 0 && Typed != StadiumName;
        confirmButton.Cost!.Active = confirmButton.Interactable && Price > 0;
    }

    private void ChangeStadiumName()
    {
        if (!Purse.CheckTokens(Price)) return;
        UserManager.Instance.WhenClubIsFree(() => NetworkController.Instance.ChangeStadiumName(Typed).WithLoader().Then(_ => Dismiss()));
    }
}
