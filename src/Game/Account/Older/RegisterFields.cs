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
    /// <summary>The ground is named after the club, and that name is longer.</summary>
    private const int LongestName = 15;
    private const int LongestCity = 30;

    private readonly InputField city = NewInput("city", LongestCity);
    private string proposedCity = "";

    public RegisterFields()
    {
        Manager = new Field(Localize("recovery_manager"), ManagerName);
        Club = new Field(Localize("recovery_club"), ClubName);
        City = new Field(Localize("city"), city);
        Country = new Field(Localize("select_country"), CountryChoice);
        ClubName.Changed.Add(_ => Club.Problem = "");
        foreach (var input in new[] { ManagerName, ClubName, city }) input.Changed.Add(_ => Changed?.Invoke());
        CountryChoice.onValueChanged.Add(chosen =>
        {
            ProposeCity(chosen);
            Changed?.Invoke();
        });
    }

    public InputField ManagerName { get; } = NewInput("manager_name");

    public InputField ClubName { get; } = NewInput("club_name");

    public CountryDropdown CountryChoice { get; } = new();

    public Field Manager { get; }

    public Field Club { get; }

    public Field City { get; }

    public Field Country { get; }

    /// <summary>Told after each entry.</summary>
    public Action? Changed { get; set; }

    /// <summary>Told what is wrong with the club's name.</summary>
    public Action<RegisterFailure>? Failed { get; set; }

    public bool HasManagerName => ManagerName.Text.Trim().Length > 0;

    /// <summary>Nothing is missing, and nothing is known to be wrong.</summary>
    public bool IsComplete =>
        HasManagerName && ClubName.Text.Trim().Length > 0 && CountryChoice.GetIsSelectCountry && Club.Problem.Length == 0;

    public UserGuestData Data => new()
    {
        Name = ManagerName.Text.Trim(), ClubName = ClubName.Text.Trim(), Country = CountryChoice.value ?? "",
        Nation = NationUtil.FindISOCode(CountryChoice.value ?? ""),
        City = city.Text.Trim() is { Length: > 0 } entered ? entered : "-",
    };

    /// <summary>Says at each empty field that something belongs there.</summary>
    public void MarkEmpty()
    {
        Mark(Manager, isEmpty: !HasManagerName);
        Mark(Club, isEmpty: ClubName.Text.Trim().Length == 0);
        Mark(Country, isEmpty: !CountryChoice.GetIsSelectCountry);
        Mark(City, isEmpty: city.Text.Trim().Length == 0);
    }

    /// <summary>The one where people speak as this device does.</summary>
    public void ProposeCountry() =>
        CountryChoice.SetCurrentCountry(NationUtil.GetCurrentCountry(Engine.Stage.Current.Services.Desktop.SystemLanguage).Nation);

    /// <summary>The country comes first, as it proposes a city.</summary>
    public void TakeOver(RegisterFields other)
    {
        CountryChoice.SetCurrentCountry(other.Data.Nation);
        (ManagerName.Text, ClubName.Text, city.Text) = (other.ManagerName.Text, other.ClubName.Text, other.city.Text);
    }

    /// <param name="free">Runs when nobody else has the club's name, and nobody can take offence at it.</param>
    public void ProcessIsClubNameExist(Action free)
    {
        if (ProhibitedWordManager.Instance.Words.Forbids(Data.ClubName))
        {
            ClubName.Text = "";
            Tell(RegisterFailure.BanName, "notice_name_prohibited_word");
        }
        else NetworkController.Instance.IsClubNameExist(Data.ClubName).WithLoader().Then(reply =>
        {
            if (reply.Exist) Tell(RegisterFailure.DupName, "error_club_name_taken");
            else free();
        });
    }

    private static void Mark(Field field, bool isEmpty)
    {
        if (isEmpty && field.Problem.Length == 0) field.Problem = Localize("fill_in");
        else if (!isEmpty && field.Problem == Localize("fill_in")) field.Problem = "";
    }

    private static InputField NewInput(string name, int limit = LongestName) =>
        new() { Name = name, CharacterLimit = limit, Clean = StringUtilHelper.RemoveSpecialCharacters };

    /// <summary>One that he has entered himself stays.</summary>
    private void ProposeCity(string country)
    {
        if (city.Text != proposedCity) return;
        proposedCity = StringUtilHelper.RemoveSpecialCharacters(NationUtil.GetCountryData(country)?.City ?? "");
        city.Text = proposedCity;
    }

    private void Tell(RegisterFailure failure, string problem)
    {
        Club.Problem = Localize(problem);
        Failed?.Invoke(failure);
        Changed?.Invoke();
    }
}
