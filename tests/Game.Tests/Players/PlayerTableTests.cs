using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Players.Table;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Tests.Players;

/// <summary>The squad of a new club in tables with all columns that there are.</summary>
public sealed class PlayerTableTests
{
    [Theory]
    [InlineData("EN")]
    [InlineData("TH")]
    public void All_columns_hold_what_they_show(string language)
    {
        using var game = TestGame.LoggedIn();
        LocalizationManager.Instance.SetLanguage(language);
        TableColumn<PlayerData>[][] pages =
        [
            [
                Columns.Place, Columns.Number, Columns.Name, Columns.Role, Columns.Speciality, Columns.Age, Columns.Condition, Columns.Morale,
                Columns.Status, Columns.Quality,
            ],
            [Columns.ShortName, Columns.Nationality, Columns.Matches, Columns.Runs, Columns.Wickets, Columns.Years, Columns.Wage, Columns.Value],
            [Columns.ShortName, Columns.Price, Columns.Fame, Columns.FameChange, Columns.Recovery],
        ];
        var table = new PlayerTable(pages[0]) { Items = UserManager.Instance.SquadData.Players };
        game.Stage.Kept.Add(new Card { Order = 1000, Place = Place.Center(1300, 900), Body = [table] });
        foreach (var (index, page) in pages.Index())
        {
            table.Columns = page;
            game.Frames(2);
            game.Picture($"player-table-{index}-{language}");
            Assert.DoesNotContain(table.All<TextBlock>(), static text => text.IsCut || text.Text.Contains('<'));
        }
    }

    [Fact]
    public void Heads_sort_by_what_the_squad_says()
    {
        using var game = TestGame.LoggedIn();
        var table = new PlayerTable(Columns.Place, Columns.Name, Columns.Condition) { Items = UserManager.Instance.SquadData.Players };
        game.Stage.Kept.Add(new Card { Name = "table", Order = 1000, Place = Place.Center(1300, 900), Body = [table] });
        game.Press("Pos.", within: "table");
        Assert.Equal(UserManager.Instance.SquadData.Batters, table.List.Items.Take(11).Select(static player => player.ID));
        table.List.Items[^1].Condition = 5;
        game.Press("Condition", within: "table");
        Assert.Equal(5, table.List.Items[^1].ConditionInt);
    }
}
