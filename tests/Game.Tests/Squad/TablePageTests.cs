using Quendrix.Game.Core;
using Quendrix.Game.Squad.Older;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Carrying;

namespace Quendrix.Game.Tests.Squad;

public class TablePageTests
{
    [Fact]
    public void Who_is_carried_to_an_over_bowls_it_once_that_is_saved()
    {
        using var game = TestGame.LoggedIn();
        UIManager.inst!.Show(new TablePage());
        game.Pass(1);
        game.Press("Turn over");
        game.Pass(1);
        game.Press("Bowling order");
        game.Pass(0.5f);
        game.Picture("older-squad-lists");
        var before = UserManager.Instance.SquadData.Bolwers.ToList();
        game.Drag(Over(1), onto: Over(6));
        game.WaitFor("Unsaved changes");
        game.Press("Save", within: nameof(TablePage));
        game.WaitUntil(() => !UserManager.Instance.SquadData.Bolwers.SequenceEqual(before));

        CarrySpot Over(int number) => game.Find<CarrySpot>($"Over {number}");
    }
}
