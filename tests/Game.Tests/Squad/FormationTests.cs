using Quendrix.Engine.Layout;
using Quendrix.Game.Squad.Formations;
using Quendrix.Game.Tests.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;

namespace Quendrix.Game.Tests.Squad;

public sealed class FormationTests
{
    [Theory]
    [InlineData(PlayerTeam.Home, "Point Home, Gully Home")]
    [InlineData(PlayerTeam.Both, "Point Home, Gully Both, Third Man Away")]
    [InlineData(PlayerTeam.Away, "Gully Away, Third Man Away")]
    public void A_position_of_both_teams_has_one_pawn(PlayerTeam team, string expected)
    {
        var field = new FormationField(Surface.Green, Surface.Deep) { Place = Place.Center(400, 426) };
        using var window = new UiWindow(() => field);
        field.SetData(["Point", "Gully", "Nowhere"], ["Gully", "Third Man", "Third Man"]);
        field.ShowingTeam = team;
        window.Pass(0.3f);
        Assert.Equal(expected, string.Join(", ", field.All<PlayerPositionPawn>().Select(static pawn => $"{pawn.Name} {pawn.Team}")));
    }

    [Fact]
    public void The_popup_shows_both_formations_of_both_teams()
    {
        using var window = new UiWindow();
        window.Popups.Show(new FormationPopup(Squad(1), Squad(2), 0xFF3CBDDB, 0xFFDB463C));
        window.Pass(3);
        window.Picture("formation-powerplay");
        window.Press("Regular");
        window.Press("Home");
        window.Pass(2);
        window.Picture("formation-regular-home");
        Assert.Equal(11, window.Find<FormationField>().All<PlayerPositionPawn>().Count());
    }

    private static SquadData Squad(int seed)
    {
        var random = new Random(seed);
        return SquadBuilder.Build(Enumerable.Range(1, 16).Select(number => new PlayerData
        {
            ID = Guid.NewGuid(), ShirtNumber = number, CA = random.Next(300, 900),
        }), DateTime.UnixEpoch);
    }
}
