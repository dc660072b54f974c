using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Carrying;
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
        window = new UiWindow(() => new Card { Name = "players", Place = Place.TopLeft(32, 32, 900, 800), Body = [NewArea()] });
        table.Items =
        [
            .. Enumerable.Range(1, 300).Select(static number => new PlayerData
            {
                LastName = $"Player {number}", Age = 17 + number * 7 % 300, ShirtNumber = number,
            }),
        ];
        table.RowClicked = player => pressed = player.LastName;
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
    public void The_chosen_order_stays_when_items_or_columns_change()
    {
        window.Press("Age");
        window.Press("Age");
        table.Items = [.. table.Items.Skip(100)];
        var oldest = FirstAge();
        Assert.Equal($"{table.Items.Max(static player => player.Age)}", oldest);
        table.Columns = [.. table.Columns.Reverse()];
        Assert.Equal(oldest, FirstAge());
        window.Press("Age");
        Assert.Equal($"{table.Items.Min(static player => player.Age)}", FirstAge());
    }

    [Fact]
    public void Other_columns_or_another_width_leave_no_row_out_for_a_moment()
    {
        window.Pass(0.1f);
        Assert.True(window.Shows("Player 9"));
        table.Columns = [.. table.Columns.Reverse()];
        Assert.True(window.Shows("Player 9"));
        window.Find<Card>().Width = 700;
        window.Frames(1);
        Assert.True(window.Shows("Player 9"));
    }

    [Fact]
    public void Any_of_300_players_can_be_reached_and_pressed()
    {
        window.ScrollTo("Player 300", over: "players");
        window.Press("Player 300");
        Assert.Equal("Player 300", pressed);
        Assert.InRange(table.All<TableRow<PlayerData>>().Count(), 5, 25);
    }

    [Fact]
    public void Wide_tables_keep_figures_near_the_names_also_in_the_row_at_the_edge()
    {
        using var wide = new UiWindow(() => new Card
        {
            Place = Place.TopLeft(32, 32, 1856, 800),
            Body =
            [
                new RankingTable<PlayerData>(new Table<PlayerData>(
                    new("Name", 0, static player => player.LastName) { Align = Align.Start },
                    new("Age", 100, static player => $"{player.Age}"), new("No.", 100, static player => $"{player.ShirtNumber}"))
                {
                    IsMarked = static player => player.LastName == "Player 250",
                }) { Items = table.Items },
            ],
        });
        wide.Pass(0.1f);
        var numbers = wide.Stage.Nodes(includeHidden: false).OfType<TableRow<PlayerData>>().Select(static row => row.All<Label>().ToArray()).ToArray();
        Assert.Contains(numbers, static row => row[0].Text == "Player 250");
        Assert.Single(numbers.Select(static row => MathF.Round(row[1].WorldRect.Center.X)).Distinct());
        Assert.InRange(numbers[0][1].WorldRect.Center.X - numbers[0][0].WorldRect.X, 300, 900);
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(4, 4)]
    [InlineData(9, 6)]
    public void A_popup_is_as_high_as_its_short_list(int count, int rows)
    {
        var list = new Table<PlayerData>(new TableColumn<PlayerData>("Name", 0, static player => player.LastName))
        {
            MostRows = 6, Items = [.. table.Items.Take(count)],
        };
        using var popup = new UiWindow(() => new PopupFrame { Body = [list] });
        popup.Frames(2);
        Assert.Equal(Table<PlayerData>.HeadHeight + rows * list.RowHeight, list.ActualSize.Y);
    }

    [Fact]
    public void An_empty_table_says_so()
    {
        Assert.False(window.Shows("Nobody plays here."));
        table.Items = [];
        Assert.True(window.Shows("Nobody plays here."));
    }

    private CarryArea<PlayerData> NewArea()
    {
        table = new Table<PlayerData>(
            new("No.", 100, static player => $"{player.ShirtNumber}") { SortBy = SortButtonType.Number },
            new("Name", 0, static player => player.LastName) { Align = Align.Start },
            TableColumn<PlayerData>.Of("Age", 120, static () => new Label { Name = "age", Style = Lettering.Body },
                static (label, player) => label.Text = $"{player.Age}") with
            {
                SortBy = SortButtonType.Age,
            })
        {
            Sorter = new PlayerOrder().SortUserPlayers, WhenEmpty = new EmptyNote("Nobody plays here."), SpotOf = static player => player,
        };
        return new CarryArea<PlayerData>
        {
            Grow = 1, Flow = new ColumnFlow(), Children = [table],
            Refusal = static (_, _) => null, Carried = (from, to) => pressed = $"{from.LastName} to {to.LastName}",
            Picture = static player => new Label { Text = player.LastName },
        };
    }

    private string FirstAge() => ((Label)table.Find("age")!).Text;
}
