using System.Text.RegularExpressions;
using Quendrix.Engine.Text;
using Quendrix.Game.Account;
using Quendrix.Game.Account.Older;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Tests.Account;

public class RegisterFormTests
{
    [Theory]
    [InlineData("THA", "THA")]
    [InlineData("JAM", "BRB")]
    public void A_new_manager_founds_the_club_that_he_describes(string country, string team)
    {
        using var game = Newcomer();
        UIManager.inst!.Show(new RegisterPanel());
        game.Pass(1);
        game.Press("guest");
        game.Type("Ann-Lee", into: "manager_name");
        game.Press("Next");
        game.Type("River Kings of the Valleys", into: "club_name");
        game.Find<CountryDropdown>().SetCurrentCountry(country);
        game.Press("Found the club");
        game.WaitUntil(() => game.Scene == LoadSceneManager.HOME);
        var (user, club) = (UserManager.Instance.UserData!, UserManager.Instance.ClubData!);
        Assert.Equal(("AnnLee", "River Kings of", team), (user.Name, club.Name, club.Country));
        Assert.True(UserManager.Instance.SquadData!.Players.Count(player => player.Nationality == team) > 8);
    }

    [Fact]
    public void What_keeps_a_new_manager_from_his_club_is_reported()
    {
        using var game = Newcomer();
        UIManager.inst!.Show(new RegisterUI());
        game.Pass(1);
        game.Press("guest");
        game.Type("Ann", into: "manager_name");
        var country = game.Find<CountryDropdown>();
        country.Open();
        game.Pass(0.5f);
        country.Close();
        country.SetCurrentCountry("THA");
        game.Type("The Idiots", into: "club_name");
        game.Press("Found the club");
        game.Stage.Pause(true);
        // He may look for a better name as long as he likes.
        game.Clock.Advance(TimeSpan.FromMinutes(6));
        game.Stage.Pause(false);
        game.Type("River Kings", into: "club_name");
        game.Press("Found the club");
        game.WaitUntil(() => game.Scene == LoadSceneManager.HOME);
        Assert.Equal(
        [
            "ReachPage1 isFirstTime:true", "LoginGuest", "ReachPage2 isFirstTime:true", "SelectCountryFail1", "Fail_BanName",
            "PauseAfterRegFail registerFailCount:1,lastFailReason:BanName,dupNameCount:0,banNameCount:1,selectCountryFailCount:1",
            "PauseWithFail failReason::BanName:Country:", "Complete_MultipleFail failReason::BanName:Country:",
        ], ReadReports(game));
    }

    [Fact]
    public void Who_signs_in_with_Facebook_founds_a_club_that_is_connected()
    {
        using var game = Newcomer();
        UIManager.inst!.Show(new RegisterUI());
        game.Pass(1);
        game.Press("Facebook");
        game.Type("Ann", into: "manager_name");
        game.Type("River Kings", into: "club_name");
        game.Find<CountryDropdown>().SetCurrentCountry("THA");
        game.Press("Found the club");
        game.WaitUntil(() => game.Scene == LoadSceneManager.HOME);
        Assert.True(UserManager.Instance.UserData!.BindFBID);
        Assert.Contains("LoginFB", ReadReports(game));

        using var later = game.StartAgain();
        later.PlayUntil(LoadSceneManager.HOME);
        Assert.Equal(("River Kings", true), (UserManager.Instance.ClubData!.Name, FacebookHelper.Instance.IsLoggedIn));
    }

    [Fact]
    public void Three_steps_speak_the_chosen_language_know_who_signed_in_and_say_what_is_missing()
    {
        using var game = Newcomer();
        UIManager.inst!.Show(new RegisterPanel());
        game.Pass(1);
        game.Press("English");
        game.Press("ภาษาไทย");
        game.Pass(1);
        game.Picture("register-thai");
        game.Press("guest");
        game.WaitFor(Localize("register_who"));
        game.Press(Localize("back"));
        game.Press("Facebook");
        game.Pass(3);
        game.Picture("register-name");
        var person = FacebookHelper.Instance.Person!;
        Assert.Equal(person.FirstName, game.Find<InputField>("manager_name").Text);
        Assert.True(game.Shows(Localize("option_logout")));
        game.Press(Localize("next"));
        game.Pass(1);
        game.Picture("register-place");
        Assert.True(game.Shows(Localize("fill_in")));
        game.Type("River Kings", into: "club_name");
        Assert.False(game.Shows(Localize("fill_in")));
        game.Press(Localize("back"));
        game.Press(Localize("option_logout"));
        game.WaitFor(Localize("logout_message"));
        Assert.False(FacebookHelper.Instance.IsLoggedIn);
    }

    [Fact]
    public void Another_language_keeps_what_was_entered()
    {
        using var game = Newcomer();
        UIManager.inst!.Show(new RegisterPanel());
        game.Pass(1);
        game.Press("guest");
        game.Type("Ann", into: "manager_name");
        game.Press("Next");
        game.Type("River Kings", into: "club_name");
        game.Find<CountryDropdown>().SetCurrentCountry("THA");
        game.Press("Back");
        game.Press("Back");
        game.Press("English");
        game.Press("ภาษาไทย");
        game.Pass(1);
        game.Press("guest");
        Assert.True(game.Shows("Ann"));
        game.Press(Localize("next"));
        Assert.True(game.Shows("River Kings") && game.Shows("ไทย") && game.Shows("Bangkok"));
    }

    [Fact]
    public void Who_has_a_club_keeps_it()
    {
        using var game = TestGame.LoggedIn();
        const string own = "River Kings";
        NetworkController.Instance.ChangeClubDetail(own, "Fans", "Kochi", "IND");
        game.WaitUntil(() => UserManager.Instance.ClubData!.Name == own);
        UIManager.inst!.Show(new RegisterUI());
        game.Press("guest");
        game.Type("Ann", into: "manager_name");
        game.Type(own, into: "club_name");
        game.Find<CountryDropdown>().SetCurrentCountry("THA");
        game.Press("Found the club");
        game.WaitFor("name already");
        game.Type("s", into: "club_name");
        game.Press("Found the club");
        game.WaitFor("has a club already");
        Assert.Equal(own, UserManager.Instance.ClubData!.Name);
    }

    private static TestGame Newcomer()
    {
        var game = new TestGame();
        game.PlayUntil(LoadSceneManager.TUTORIAL);
        game.WaitFor(Localize("skip_tutorial"));
        game.SkipTutorial();
        game.WaitFor("Confirm");
        return game;
    }

    /// <summary>What is told of the registration, each without what all events have.</summary>
    private static IEnumerable<string> ReadReports(TestGame game) =>
        from line in File.ReadLines(Path.Combine(game.Folder, "analytics.txt"))
        let told = Regex.Match(line.Replace("\"", ""), @"Event:Tutorial2_Register_(\w+),(.*)Version")
        where told.Success
        select $"{told.Groups[1]} {told.Groups[2]}".TrimEnd(' ', ',');
}
