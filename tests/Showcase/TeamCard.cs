using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Carrying;
using Quendrix.Game.Ui.Style;
using static Quendrix.Showcase.ShowcaseScene;

namespace Quendrix.Showcase;

/// <summary>Players are carried out of a long list into a team, and to other places in it. Both lists scroll on near their edges.</summary>
internal sealed class TeamCard : Card
{
    private const int Players = 2000;
    private const int Places = 25;

    private readonly int[] team = new int[Places];
    private readonly Table<int> places;

    public TeamCard()
    {
        Title = Say("Team", "ทีม");
        Note = Say("hold a player, then carry him", "กดผู้เล่นค้างไว้ แล้วลากไปวาง");
        Accent = ColorPalette.MatchType.league;
        Grow = 2;
        places = new Table<int>(
            new(Say("Place", "ที่"), 100, static place => $"{place + 1}"), new(Say("Team", "ทีม"), 0, place => NameOf(team[place])) { Align = Align.Start })
        {
            Name = "team", Items = [.. Enumerable.Range(0, Places)], SpotOf = static place => new InTeam(place),
        };
        Body =
        [
            new CarryArea<Spot>
            {
                Grow = 1, Flow = new RowFlow { Vertical = Align.Stretch }, Refusal = WhyNot, Carried = Put,
                Picture = spot => new Badge(56) { Text = NameOf(PlayerAt(spot)), Color = Surface.Green },
                Children =
                [
                    new Table<int>(new(Say("No.", "เบอร์"), 100, static player => $"{player}"), new(Say("Name", "ชื่อ"), 0, NameOf) { Align = Align.Start })
                    {
                        Name = "squad", Items = [.. Enumerable.Range(1, Players)], SpotOf = static player => new InSquad(player),
                    },
                    new Panel { Width = 2, Fill = Surface.Line },
                    places,
                ],
            },
        ];
    }

    private static string NameOf(int player) => player == 0 ? "–" : Say($"Player {player}", $"ผู้เล่น {player}");

    private int PlayerAt(Spot spot) => spot is InTeam { Place: var place } ? team[place] : ((InSquad)spot).Player;

    private string? WhyNot(Spot from, Spot to) =>
        to is not InTeam ? ""
        : PlayerAt(from) == 0 ? ""
        : from is InSquad && team.Contains(PlayerAt(from)) ? Say("He is in the team already", "อยู่ในทีมแล้ว")
        : null;

    /// <summary>Someone from the squad takes the place; two in the team change theirs.</summary>
    private void Put(Spot from, Spot to)
    {
        var (player, place) = (PlayerAt(from), ((InTeam)to).Place);
        if (from is InTeam last) team[last.Place] = team[place];
        team[place] = player;
        places.Refresh();
    }

    private abstract record Spot;

    private sealed record InSquad(int Player) : Spot;

    private sealed record InTeam(int Place) : Spot;
}
