using Quendrix.Engine.Drawing;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Style;
using static Quendrix.Showcase.ShowcaseScene;

namespace Quendrix.Showcase;

/// <summary>Players are carried out of a long list into a team, and to other places in it. Both lists scroll on near their edges.</summary>
internal sealed class TeamCard : Card
{
    private const int Players = 2000;
    private const int Places = 25;

    private readonly int[] team = new int[Places];
    private readonly ListView<int> places;

    public TeamCard()
    {
        Title = Say("Team", "ทีม");
        Note = Say("hold a player, then carry him", "กดผู้เล่นค้างไว้ แล้วลากไปวาง");
        Accent = ColorPalette.MatchType.league;
        Grow = 2;
        places = new ListView<int>
        {
            Name = "team", Grow = 1, RowHeight = 72, Items = [.. Enumerable.Range(0, Places)], CreateRow = () => new PlaceRow(this),
        };
        Body =
        [
            new Row(vertical: Align.Stretch)
            {
                Grow = 1,
                Children =
                [
                    new ListView<int>
                    {
                        Name = "squad", Grow = 1, RowHeight = 72, Items = [.. Enumerable.Range(1, Players)], CreateRow = static () => new SquadRow(),
                    },
                    new Panel { Width = 2, Fill = Surface.Line },
                    places,
                ],
            },
        ];
    }

    private static string NameOf(int player) => player == 0 ? "–" : Say($"Player {player}", $"ผู้เล่น {player}");

    /// <summary>Someone from the squad takes the place; two in the team change theirs.</summary>
    private void Put(Carried carried, int place)
    {
        if (carried is PlaceRow from) team[from.Number] = team[place];
        team[place] = carried.Player;
        places.Refresh();
    }

    private abstract class Carried : Button, IListRow<int>, IDragHandler
    {
        private readonly Label number = new() { Style = Lettering.Note, Width = 70 };
        private readonly Label name = new() { Style = Lettering.Medium, Grow = 1 };
        private readonly Label nameInHand = new() { Style = Lettering.Strong };
        private readonly HeldPicture held;

        protected Carried()
        {
            Flow = new RowFlow { Padding = new Insets(28, 0) };
            Add(number);
            Add(name);
            Add(held = new HeldPicture
            {
                Children =
                [
                    new Panel
                    {
                        Place = Place.Center(280, 72), Fill = Surface.Head, Radius = 16, Shadow = Surface.CardShadow,
                        Flow = new RowFlow { Horizontal = Align.Center }, Children = [nameInHand],
                    },
                ],
            });
        }

        public bool IsCarried => true;

        public int Player { get; private set; }

        protected abstract int PlayerOf(int item);

        public virtual void Show(int item, int index)
        {
            Player = PlayerOf(item);
            number.Text = $"{index + 1}";
            name.Text = nameInHand.Text = NameOf(Player);
        }

        public bool TakesDrag(System.Numerics.Vector2 movement) => Player > 0;

        public void DragStarted(PointerEvent pointer) => held.Active = true;

        public void DragEnded(PointerEvent pointer) => held.Active = false;
    }

    private sealed class SquadRow : Carried
    {
        protected override int PlayerOf(int item) => item;
    }

    private sealed class PlaceRow(TeamCard card) : Carried, IDropHandler
    {
        public int Number { get; private set; }

        public override void Show(int item, int index)
        {
            base.Show(item, index);
            Number = item;
        }

        public void Dropped(PointerEvent pointer)
        {
            if (pointer.Dragged is Carried carried) card.Put(carried, Number);
        }

        protected override int PlayerOf(int item) => card.team[item];
    }
}
