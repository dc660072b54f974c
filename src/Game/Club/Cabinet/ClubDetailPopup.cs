using Quendrix.Engine.Text;
using Quendrix.Game.Account;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Nations;
using Quendrix.Model.Strings;

namespace Quendrix.Game.Club.Cabinet;

/// <summary>Gives the club other names. The first new name of the club itself is free, later ones cost tokens.</summary>
public sealed class ClubDetailPopup : BasePopup
{
    private const int LongestName = 30;

    private readonly InputField clubNameInputField = NewInput();
    private readonly InputField fanClubNameInputField = NewInput();
    private readonly InputField cityInputField = NewInput();
    private readonly CountryDropdown countryDropdown = new();
    private readonly Field nameField;
    private readonly TextButton confirmButton;

    public ClubDetailPopup()
    {
        nameField = Club.clubNameChanged
            ? new Field(Localize("club_name"), clubNameInputField)
            : new Field(Localize("club_name"), clubNameInputField) { Hint = Localize("free_for_first_time") };
        Frame = new PopupFrame(Localize("change_club_details"))
        {
            Body =
            [
                nameField, new Field(Localize("fanclub_name"), fanClubNameInputField), new Field(Localize("club_city"), cityInputField),
                new Field(Localize("country"), countryDropdown),
            ],
            Foot =
            [
                new Gap(), new TextButton(Localize("cancel"), Dismiss) { Weight = ButtonWeight.Outlined },
                confirmButton = new TextButton(Localize("confirm"), HandleChangeClubDetails) { Cost = new Amount(UIManager.IconType.Token) },
            ],
        };
        (clubNameInputField.Text, fanClubNameInputField.Text, cityInputField.Text) = (Club.Name, Club.FanClub, Club.City);
        countryDropdown.SetCurrentCountry(Club.Country);
        clubNameInputField.Changed.Add(_ => nameField.Problem = "");
        foreach (var field in new[] { clubNameInputField, fanClubNameInputField, cityInputField }) field.Changed.Add(_ => Check());
        countryDropdown.onValueChanged.Add(_ => Check());
        Check();
    }

    private static ClubData Club => UserManager.Instance.ClubData!;

    private (string Name, string FanClub, string City, string Country) Typed =>
        (clubNameInputField.Text.Trim(), fanClubNameInputField.Text.Trim(), cityInputField.Text.Trim(), Country);

    /// <summary>The chosen country, or else the one that the club has.</summary>
    private string Country => countryDropdown.value is { } name ? NationUtil.FindISOCode(name) : Club.Country;

    private int Price =>
        Typed.Name != Club.Name && Club.clubNameChanged ? DataManager.Instance.GameSettings.TokenCostForChangeClubDetail : 0;

    private static InputField NewInput() => new() { CharacterLimit = LongestName, Clean = StringUtilHelper.RemoveSpecialCharacters };

    private void Check()
    {
        var typed = Typed;
        confirmButton.Cost!.Number = Price;
        confirmButton.Cost.Active = Price > 0;
        confirmButton.Interactable = nameField.Problem.Length == 0 && typed is { Name.Length: > 0, FanClub.Length: > 0, City.Length: > 0 } &&
            typed != (Club.Name, Club.FanClub, Club.City, Club.Country);
    }

    private void HandleChangeClubDetails()
    {
        var (name, fanClub, city, country) = Typed;
        var (didPay, isRenamed) = (Price > 0, name != Club.Name);
        if (!Purse.CheckTokens(Price)) return;
        UserManager.Instance.WhenClubIsFree(() => NetworkController.Instance.ChangeClubDetail(name, fanClub, city, country).WithLoader()
            .Otherwise(TellProblem)
            .Then(_ =>
            {
                AnalyticManager.Instance.Report(AnalyticEventID.Change_Information, ("didPay", didPay));
                if (IsOpen) Deactivate();
                if (isRenamed) UIManager.inst!.Show(new RecoveryWordPopup("recovery_word_name"));
            }));
    }

    /// <summary>Most often the name is taken, or somebody could take offence at it.</summary>
    private void TellProblem(string error)
    {
        if (error is not ("error_club_name" or "error_club_name_taken" or "notice_name_prohibited_word"))
        {
            ServerError.Tell(error);
            return;
        }
        nameField.Problem = ServerError.Explain(error);
        Check();
    }
}
