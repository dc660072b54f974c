using Quendrix.Engine.Input;
using Quendrix.Game.Core;
using Quendrix.Game.Squad;
using Quendrix.Game.Tests.Squad;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Players;

namespace Quendrix.Game.Tests.Training;

/// <summary>The physio centre shows what packs do before they are gone.</summary>
public sealed class PhysioTests
{
    private static UserData User => UserManager.Instance.UserData!;

    private static PlayerData First => UserManager.Instance.SquadData.Players[0];

    [Fact]
    public void Packs_help_whom_they_are_chosen_for()
    {
        using var game = TrainingGame.Open(static (player, index) =>
        {
            if (index > 0) return;
            (player.Condition, player.Morale) = (65, 45);
            (player.InjuryID, player.RecoveryRemain, player.injuryRecoveryDate) = (1, 2, DataManager.Instance.ServerTime.AddDays(2));
        });
        game.Press("physio_center");
        for (var i = 0; i < 2; i++) game.Press("plus");
        game.Picture("physio-rest");
        Assert.True(game.Shows("→ 85%"));
        game.Press("Rest them");
        Assert.Equal((85, 18), (First.ConditionInt, User.recoveryPacks));

        game.Press("Injuries");
        game.Press("plus");
        Assert.True(game.Shows("→ 1 day"));
        game.Press("Cancel");
        game.Press("Heal everybody");
        game.Press("Yes");
        game.Picture("physio-health");
        Assert.Equal((0, 1), (First.InjuryID, User.healthPacks));
        Assert.True(game.Shows("Nobody is injured"));

        game.Press("Morale");
        game.Picture("physio-morale");
        game.Key(Key.Escape);
        Assert.True(game.Shows("Quick training"));
    }

    [Fact]
    public void The_next_rest_can_be_had_now()
    {
        using var game = TrainingGame.Open(static (player, _) => player.Condition = 50);
        game.Press("physio_center");
        game.Press("Rest now");
        game.Press("Yes");
        Assert.Equal((56, 10), (First.ConditionInt, User.recoveryPacks));
        Assert.True(game.Shows("56%"));
    }

    /// <summary>The rest of all costs 10 packs and gives 6 %, a pack gives one player 10 %.</summary>
    [Theory]
    [InlineData(94, 15, 10)]
    [InlineData(94, 4, 4)]
    [InlineData(92, 12, 12)]
    public void Players_are_rested_in_the_cheapest_way_that_does(float condition, int players, int price)
    {
        using var game = TestGame.LoggedIn();
        game.WaitUntil(game.Shows<PreparationGroup>);
        game.ChangeTeam((player, index) => player.Condition = index < players ? condition : 100);
        var packs = User.recoveryPacks;
        game.Press("info");
        Assert.Equal($"{price}", game.Find<TextButton>("Rest fully").Cost!.Text);
        game.Press("Rest fully");
        game.Press("Confirm");
        game.WaitForAnswers();
        Assert.Equal(packs - price, User.recoveryPacks);
        Assert.All(UserManager.Instance.SquadData.LineUpAndSubstitutes, static player => Assert.Equal(100, player.ConditionInt));
    }

    [Fact]
    public void The_same_rest_costs_the_same_everywhere()
    {
        using var game = TrainingGame.Open(static (player, _) => player.Condition = 94);
        game.Press("physio_center");
        Assert.False(game.Shows("Rest now"));
        Assert.Equal("10", game.Find<TextButton>("Rest everybody fully").Cost!.Text);
        IPageMenu.Current!.OpenPage(Page.Home);
        game.WaitUntil(game.Shows<PreparationGroup>);
        game.Press("info");
        Assert.Equal("10", game.Find<TextButton>("Rest fully").Cost!.Text);
        game.Press("Rest fully");
        game.Press("Confirm");
        Assert.Equal(10, User.recoveryPacks);
        Assert.All(UserManager.Instance.SquadData.Players, static player => Assert.Equal(100, player.ConditionInt));
    }
}
