using Quendrix.Game.Core;
using Quendrix.Game.Squad.LineUp;
using Quendrix.Game.Squad.Older;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Carrying;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;

namespace Quendrix.Game.Tests.Squad;

public class TablePageTests
{
    [Fact]
    public void Who_is_carried_to_an_over_bowls_it_once_that_is_saved()
    {
        using var game = OpenOvers();
        game.Picture("older-squad-lists");
        var before = UserManager.Instance.SquadData.Bolwers.ToList();
        game.Drag(Over(1), onto: Over(6));
        game.WaitFor("Unsaved changes");
        game.Press("Save", within: nameof(TablePage));
        game.WaitUntil(() => !UserManager.Instance.SquadData.Bolwers.SequenceEqual(before));

        CarrySpot Over(int number) => game.Find<CarrySpot>($"Over {number}");
    }

    [Fact]
    public void An_over_that_was_emptied_takes_somebody_of_the_eleven()
    {
        using var game = OpenOvers();
        var squad = UserManager.Instance.SquadManager.ManipulateSquadData;
        game.Press("close", within: "Over 5");
        Assert.Equal(Guid.Empty, squad.Bolwers[4]);
        var rows = game.Find<SquadTableContent>().All<TableRow<PlayerData>>(includeHidden: false);
        var idle = rows.First(row => squad.GetLineUp(row.Item.ID)!.Role == SquadRole.Lineup && !squad.Bolwers.Contains(row.Item.ID));
        game.Drag(idle, onto: game.Find<CarrySpot>("Over 5"));
        Assert.Equal(idle.Item.ID, squad.Bolwers[4]);
    }

    private static TestGame OpenOvers()
    {
        var game = TestGame.LoggedIn();
        UIManager.inst!.Show(new TablePage());
        game.Pass(1);
        game.Press("Turn over");
        game.Pass(1);
        game.Press("Bowling order");
        game.Pass(0.5f);
        return game;
    }
}
