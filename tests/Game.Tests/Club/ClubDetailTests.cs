using Quendrix.Engine;
using Quendrix.Engine.Text;
using Quendrix.Game.Account;
using Quendrix.Game.Club.Cabinet;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Server.Data;

namespace Quendrix.Game.Tests.Club;

/// <summary>A manager renames his club.</summary>
public sealed class ClubDetailTests
{
    private static ClubData Club => UserManager.Instance.ClubData!;

    [Fact]
    public void The_price_stands_on_the_button_and_a_bad_name_is_explained_beside_it()
    {
        using var game = TestGame.LoggedIn();
        game.OnServer(static work => work.SetName(NameKind.Club, "Taken", Guid.NewGuid()));
        IPageMenu.Current!.OpenPage(Page.Club, "club_details");
        game.WaitFor("Change details");
        var (old, tokens) = (Club.Name, UserManager.Instance.UserData!.goldCoin);

        game.Press("Change details");
        Assert.False(Confirm.Interactable);
        Enter("Taken");
        Assert.True(game.Shows("Another club has this name"));
        Assert.False(Confirm.Interactable);
        Enter("The idiots");
        Assert.True(game.Shows("take offence"));
        Assert.Equal((old, tokens), (Club.Name, UserManager.Instance.UserData.goldCoin));
        Enter("First Eleven");
        game.WaitUntil(static () => Club.Name == "First Eleven");
        // What he has noted to recover it has the old name.
        Assert.NotNull(game.Find<Label>("First Eleven", within: nameof(RecoveryWordPopup)));
        game.Press("OK");
        Assert.Equal(tokens, UserManager.Instance.UserData.goldCoin);

        game.Pass(1);
        game.Press("Change details");
        Name.Text = "Second Eleven";
        Assert.Equal((true, "20"), (Confirm.Cost!.Active, Confirm.Cost.Text));
        game.Press("Confirm");
        game.WaitUntil(static () => Club.Name == "Second Eleven");
        Assert.Equal(tokens - 20, UserManager.Instance.UserData.goldCoin);

        void Enter(string name)
        {
            Name.Text = name;
            game.Press("Confirm");
            game.Pass(0.5f);
        }
    }

    private static InputField Name => Stage.Current.First<ClubDetailPopup>()!.First<InputField>()!;

    private static TextButton Confirm => Stage.Current.First<ClubDetailPopup>()!.All<TextButton>().Last();
}
