using System.Globalization;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Nations;
using Quendrix.Model.Players;
using Quendrix.Model.Strings;

namespace Quendrix.Game.Players.Profile;

/// <summary>Gives a player another name, country or shirt number. Only the number is free.</summary>
public sealed class EditPlayerPopup : BasePopup
{
    private const int LongestName = 18;

    private readonly PlayerData player;
    private readonly InputField firstName = new() { CharacterLimit = LongestName, Clean = StringUtilHelper.RemoveSpecialCharacters };
    private readonly InputField lastName = new() { CharacterLimit = LongestName, Clean = StringUtilHelper.RemoveSpecialCharacters };
    private readonly InputField number = new() { CharacterLimit = 2, Kind = InputKind.WholeNumber };
    private readonly CountryDropdown nationality = new();
    private readonly Field numberField;
    private readonly TextButton confirm;

    public EditPlayerPopup(PlayerData player)
    {
        this.player = player;
        numberField = new Field(Localize("shirt_number"), number);
        confirm = new TextButton(Localize("confirm"), ChangePlayerDetails) { Cost = new Amount(UIManager.IconType.Token) };
        Frame = new PopupFrame(Localize("edit_player"))
        {
            Body =
            [
                new Field(Localize("first_name"), firstName), new Field(Localize("last_name"), lastName),
                new Field(Localize("nationality"), nationality), numberField,
            ],
            Foot = [new Gap(), new TextButton(Localize("cancel"), Dismiss) { Weight = ButtonWeight.Outlined }, confirm],
        };
        (firstName.Text, lastName.Text, number.Text) = (player.FirstName, player.LastName, $"{player.ShirtNumber}");
        nationality.SetCurrentCountry(player.Nationality);
        foreach (var input in new[] { firstName, lastName, number }) input.Changed.Add(_ => Check());
        nationality.onValueChanged.Add(_ => Check());
        Check();
    }

    private string Country => nationality.value is { } name ? NationUtil.FindISOCode(name) : player.Nationality;

    private int Number => int.TryParse(number.Text, NumberStyles.None, CultureInfo.InvariantCulture, out var typed) ? typed : 0;

    private (string, string, string) Paid => (firstName.Text.Trim(), lastName.Text.Trim(), Country);

    private int EditCost =>
        Paid == (player.FirstName, player.LastName, player.Nationality) ? 0 : DataManager.Instance.GameSettings.TokenCostForChangePlayerDetail;

    private void Check()
    {
        var squad = UserManager.Instance.SquadData;
        var isUsed = squad.Players.Exists(other => other.ID != player.ID && other.ShirtNumber == Number);
        numberField.Problem = isUsed ? Localize("shirt_number_used") : "";
        confirm.Cost!.Number = EditCost;
        confirm.Cost.Active = EditCost > 0;
        confirm.Interactable = !isUsed && Number > 0 && firstName.Text.Trim().Length > 0 && lastName.Text.Trim().Length > 0 &&
            (EditCost > 0 || Number != player.ShirtNumber);
    }

    private void ChangePlayerDetails()
    {
        if (!Purse.CheckTokens(EditCost)) return;
        var (first, last, country) = Paid;
        NetworkController.Instance.ChangePlayerDetail(player.ID, first, last, country, Number).WithLoader().Then(_ => Dismiss());
    }
}
