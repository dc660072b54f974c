using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;

namespace Quendrix.Game.Tests.Ui;

public sealed class TableTests : IDisposable
{
    private readonly UiWindow window;
    private Table<PlayerData> table = null!;
    private string pressed = "";

    public TableTests()
    {
        window = new UiWindow(() => new Card { Name = "players", Place = Place.TopLeft(32, 32, 900, 800), Body = [table = NewTable()] });
        table.Items = [.. Enumerable.Range(1, 300).Select(static number => new PlayerData { LastName = $"Player {number}", Age = 17 + number * 7 % 300, ShirtNumber = number })];
        table.RowClicked = player => pressed = player.LastName;
        table.Sorting.Add(Sort);
    }

    public void Dispose() => window.Dispose();

    [Fact]
    public void Heads_sort_the_other_way_round_with_each_press()
    {
        window.Press("Age");
        Assert.Equal("17", FirstAge());
        window.Press("Age");
        Assert.Equal("316", FirstAge());
        window.Press("No.");
        window.Press("Age");
        Assert.Equal("17", FirstAge());
    }

    [Fact]
    public void Any_of_300_players_can_be_reached_and_pressed()
    {
        window.ScrollTo("Player 300", over: "players");
        window.Press("Player 300");
        Assert.Equal("Player 300", pressed);
        Assert.InRange(table.All<PlayerRow>().Count(), 5, 25);
    }

    [Fact]
    public void An_empty_table_says_so()
    {
        Assert.False(window.Shows("Nobody plays here."));
        table.Items = [];
        Assert.True(window.Shows("Nobody plays here."));
    }

    [Fact]
    public void Players_are_carried_from_row_to_row_also_where_rows_cant_be_pressed()
    {
        table.RowClicked = null;
        window.Drag("Player 2", onto: "Player 5");
        Assert.Equal("Player 2 to Player 5", pressed);
    }

    private Table<PlayerData> NewTable() => new(
    [
        new TableColumn("No.", 100) { SortBy = SortButtonType.Number }, new TableColumn("Name", Align: Align.Start),
        new TableColumn("Age", 120) { SortBy = SortButtonType.Age },
    ], () => new PlayerRow((from, to) => pressed = $"{from} to {to}")) { WhenEmpty = new EmptyNote("Nobody plays here.") };

    private string FirstAge() => ((Label)table.Find("age")!).Text;

    private void Sort(SortingButton head)
    {
        var players = table.Items.ToList();
        new PlayerOrder().SortUserPlayers(players, head.buttontype, head.sortType == SortType.Descending);
        table.Items = players;
    }

    private sealed class PlayerRow(Action<string, string> change) : TableRow<PlayerData>, IDragHandler, IDropHandler
    {
        private readonly Label number = new() { Style = Lettering.Body };
        private readonly Label name = new() { Style = Lettering.Medium };
        private readonly Label age = new() { Name = "age", Style = Lettering.Body };

        public bool IsCarried => true;

        protected override IReadOnlyList<Element> Cells => [number, name, age];

        public void Dropped(PointerEvent pointer) => change(((PlayerRow)pointer.Dragged!).Item.LastName, Item.LastName);

        protected override void ShowItem(PlayerData player, int index) =>
            (number.Text, name.Text, age.Text) = ($"{player.ShirtNumber}", player.LastName, $"{player.Age}");
    }
}
