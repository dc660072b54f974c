using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Nations;
using Quendrix.Model.Strings;

namespace Quendrix.Game.Account.Older;

/// <summary>What a new manager enters about himself and his club, and what can be wrong with it.</summary>
internal sealed class RegisterFields
{
    private const int LongestName = 30;

    private readonly InputField managerName = NewInput("manager_name");
    private readonly InputField clubName = NewInput("club_name");
    private readonly InputField city = NewInput("city");
    private readonly CountryDropdown country = new();

    public RegisterFields()
    {
        Manager = new Field(Localize("recovery_manager"), managerName);
        Club = new Field(Localize("recovery_club"), clubName);
        City = new Field(Localize("city"), city);
        Country = new Field(Localize("select_country"), country);
        foreach (var input in new[] { managerName, clubName, city }) input.Changed.Add(text => Clean(input, text));
        country.onValueChanged.Add(chosen =>
        {
            if (city.Text.Length == 0) city.Text = StringUtilHelper.RemoveSpecialCharacters(NationUtil.GetCountryData(chosen)?.City ?? "");
            Changed?.Invoke();
        });
    }

    public Field Manager { get; }

    public Field Club { get; }

    public Field City { get; }

    public Field Country { get; }

    /// <summary>Told after each entry.</summary>
    public Action? Changed { get; set; }

    public bool HasManagerName => managerName.Text.Trim().Length > 0;

    /// <summary>Nothing is missing, and nothing is known to be wrong.</summary>
    public bool IsComplete => HasManagerName && clubName.Text.Trim().Length > 0 && country.GetIsSelectCountry && Club.Problem.Length == 0;

    public UserGuestData Data => new()
    {
        Name = managerName.Text.Trim(), ClubName = clubName.Text.Trim(), Country = country.value ?? "", Nation = NationUtil.FindISOCode(country.value ?? ""),
        City = city.Text.Trim() is { Length: > 0 } entered ? entered : "-",
    };

    /// <param name="free">Runs when nobody else has the club's name, and nobody can take offence at it.</param>
    public void ProcessIsClubNameExist(Action free)
    {
        if (ProhibitedWordManager.Instance.Words.Forbids(Data.ClubName)) Tell("notice_name_prohibited_word");
        else NetworkController.Instance.IsClubNameExist(Data.ClubName).WithLoader().Then(reply =>
        {
            if (reply.Exist) Tell("error_club_name_taken");
            else free();
        });
    }

    private static InputField NewInput(string name) => new() { Name = name, CharacterLimit = LongestName };

    private void Tell(string problem)
    {
        Club.Problem = Localize(problem);
        Changed?.Invoke();
    }

    private void Clean(InputField input, string text)
    {
        var cleaned = StringUtilHelper.RemoveSpecialCharacters(text);
        if (cleaned != text)
        {
            input.Text = cleaned;
            return;
        }
        if (input == clubName) Club.Problem = "";
        Changed?.Invoke();
    }
}
