using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Style;
using static Quendrix.Showcase.ShowcaseScene;

namespace Quendrix.Showcase;

internal sealed class ListCard : Card
{
    private const int Players = 2000;

    public ListCard()
    {
        Title = Say("List", "รายการ");
        Note = Say($"{Players} players", $"ผู้เล่น {Players} คน");
        Accent = ColorPalette.MatchType.super_league;
        Body =
        [
            new ListView<int>
            {
                Name = "players", Grow = 1, RowHeight = 64, CreateRow = static () => new PlayerRow(),
                Items = [.. Enumerable.Range(1, Players)],
            },
        ];
    }

    private sealed class PlayerRow : Row, IListRow<int>
    {
        private readonly Label number = new() { Style = Lettering.Note, Width = 70 };
        private readonly Label name = new() { Style = Lettering.Medium, Grow = 1 };
        private readonly Stars stars = new();

        public PlayerRow() : base(16, new Insets(28, 0)) => Children = [number, name, stars];

        public void Show(int item, int index)
        {
            number.Text = $"{item}";
            name.Text = Say($"Player {item}", $"ผู้เล่น {item}");
            stars.Value = 1 + item * 7 % 5;
        }
    }
}
