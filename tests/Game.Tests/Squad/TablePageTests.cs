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
        var first = squad.Bolwers[0];
        game.Drag(game.Find<CarrySpot>("Over 1"), onto: game.Find<CarrySpot>("Over 5"));
        Assert.Equal((first, Guid.Empty), (squad.Bolwers[0], squad.Bolwers[4]));
        var idle = Rows(game).First(row => squad.GetLineUp(row.Item.ID)!.Role == SquadRole.Lineup
            && !squad.Bolwers.Contains(row.Item.ID) && !squad.WicketKeepers.Contains(row.Item.ID));
        game.Drag(idle, onto: game.Find<CarrySpot>("Over 5"));
        Assert.Equal(idle.Item.ID, squad.Bolwers[4]);
    }

    [Fact]
    public void Batters_come_back_into_an_emptied_order_and_all_is_undone_without_saving()
    {
        using var game = OpenOvers();
        var (manager, before) = (UserManager.Instance.SquadManager, UserManager.Instance.SquadData.Batters.ToList());
        game.Press("Batting order");
        game.Pass(0.5f);
        while (manager.ManipulateSquadData.Batters.Count > 0)
        {
            game.Find<SubSquadContent>().All<IconButton>(includeHidden: false).First(static button => button.Name == "close").Click();
            game.Pass(0.1f);
        }
        var last = before[^1];
        game.Drag(Rows(game).First(row => row.Item.ID == last), onto: game.Find<CarrySpot>("Drag one of the eleven here"));
        game.Picture("older-squad-batters");
        Assert.Equal([last], manager.ManipulateSquadData.Batters);
        game.Find<TablePage>().Dismiss();
        game.Pass(1);
        Assert.False(manager.IsDataChanged);
        Assert.Equal(before, manager.ManipulateSquadData.Batters);
    }

    [Fact]
    public void A_place_in_a_list_goes_to_the_player_on_whom_it_is_dropped()
    {
        using var game = OpenOvers();
        var squad = UserManager.Instance.SquadManager.ManipulateSquadData;
        var idle = Rows(game).First(row =>
            squad.Batters.Contains(row.Item.ID) && !squad.Bolwers.Contains(row.Item.ID) && !squad.WicketKeepers.Contains(row.Item.ID));
        game.Drag(game.Find<CarrySpot>("Over 5"), onto: idle);
        Assert.Equal(idle.Item.ID, squad.Bolwers[4]);
    }

    private static IEnumerable<TableRow<PlayerData>> Rows(TestGame game) =>
        game.Find<SquadTableContent>().All<TableRow<PlayerData>>(includeHidden: false);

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
