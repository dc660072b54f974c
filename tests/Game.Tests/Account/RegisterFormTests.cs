using Quendrix.Game.Account.Older;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;

namespace Quendrix.Game.Tests.Account;

public class RegisterFormTests
{
    [Fact]
    public void A_new_manager_founds_the_club_that_he_describes()
    {
        using var game = new TestGame();
        game.PlayUntil(LoadSceneManager.TUTORIAL);
        game.WaitFor(Localize("skip_tutorial"));
        game.Press(Localize("skip_tutorial"));
        game.WaitFor("Confirm");
        UIManager.inst!.Show(new RegisterPanel());
        game.Pass(1);
        game.Press("guest");
        game.Type("Ann-Lee", into: "manager_name");
        game.Press("Next");
        game.Type("River! Kings", into: "club_name");
        game.Find<Quendrix.Game.Ui.Style.CountryDropdown>().SetCurrentCountry("THA");
        game.Press("Found the club");
        game.WaitUntil(() => game.Scene == LoadSceneManager.HOME);
        var (user, club) = (UserManager.Instance.UserData!, UserManager.Instance.ClubData!);
        Assert.Equal(("AnnLee", "River Kings", "THA"), (user.Name, club.Name, club.Country));
    }

    [Fact]
    public void Who_has_a_club_keeps_it()
    {
        using var game = TestGame.LoggedIn();
        var own = UserManager.Instance.ClubData!.Name;
        UIManager.inst!.Show(new RegisterUI());
        game.Press("guest");
        game.Type("Ann", into: "manager_name");
        game.Type(own, into: "club_name");
        game.Find<Quendrix.Game.Ui.Style.CountryDropdown>().SetCurrentCountry("THA");
        game.Press("Found the club");
        game.WaitFor("name already");
        game.Type("s", into: "club_name");
        game.Press("Found the club");
        game.WaitFor("has a club already");
        Assert.Equal(own, UserManager.Instance.ClubData!.Name);
    }
}
