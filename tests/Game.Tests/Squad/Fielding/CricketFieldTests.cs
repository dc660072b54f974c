using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Squad.Fielding;
using Quendrix.Game.Tests.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Squad.SquadValidation;

namespace Quendrix.Game.Tests.Squad.Fielding;

public sealed class CricketFieldTests
{
    private static readonly Vector2 Shirt = new(68);

    [Fact]
    public void All_positions_of_a_squad_have_room_for_a_shirt_on_the_field()
    {
        var field = new CricketField { Place = Place.Center(800, 890) };
        using var window = new UiWindow(() => new Element { Place = Place.Fill, Children = [new PageGround(), field] });
        foreach (var position in FieldPosition.All)
        {
            var shirt = field.Add(new Element { Place = CricketField.PlaceOf(position.Name, Shirt.X, Shirt.Y) });
            shirt.Add(new JerseyImage { Place = Place.Fill, Number = position.Id });
            shirt.Add(new Label
            {
                Text = position.Name, Style = Lettering.Print with { Color = Ink.White }, Place = Place.At(0.5f, 0, float.NaN, float.NaN, 0, -20),
            });
        }
        window.Pass(0.1f);
        window.Picture("field-positions");

        var places = field.Children.Cast<Element>().Select(static shirt => shirt.WorldRect).ToArray();
        Assert.All(places, place => Assert.True(field.ContainsWorldPoint(place.Center)));
        Assert.All(places, place => Assert.Single(places, place.Overlaps));
    }

    /// <summary>On the squad page in a large window and in a small one.</summary>
    [Theory]
    [InlineData(860, 108, 128)]
    [InlineData(655, 92, 109)]
    public void Nobody_covers_another_however_close_they_stand(float height, float width, float length)
    {
        string[] crowd =
        [
            "Wicket Keeper", "Bowler A-Left", "Fly Slip", "Short Third Man", "Slip 1", "Slip 2", "Short Fine Leg", "Leg Slip", "Backward Point",
            "Backward Square Leg", "Deep Point",
        ];
        var (field, shirt) = (new Vector2(height * CricketField.Proportion, height), new Vector2(width, length));

        var moves = FielderSpacing.Spread(crowd, field, shirt);

        var places = crowd.Select(name => FieldPosRefUI.GetPos(FieldPosRefUI.NameOf(name), field.X, field.Y) + moves[name]).ToArray();
        Assert.All(places, place => Assert.Single(places, other => Math.Abs(place.X - other.X) < shirt.X - 2 && Math.Abs(place.Y - other.Y) < shirt.Y - 2));
        Assert.Equal(Vector2.Zero, moves["Deep Point"]);
        Assert.All(moves.Values, move => Assert.True(move.Length() < height / 6, $"{move}"));
    }

    [Fact]
    public void A_fielder_covers_his_zone_and_helps_out_in_those_beside_it()
    {
        var zones = new FieldZones();
        Assert.Equal(22, Of(ColorPalette.FieldArea.red).Length);
        zones.Occupied = new HashSet<string> { "Long Stop" };
        Assert.Equal(["Long Stop"], Of(ColorPalette.FieldArea.green));
        Assert.Equal(["Deep Fine Leg", "Fly Slip", "Short Third Man", "Third Man"], Of(ColorPalette.FieldArea.yellow));
        Assert.Equal(17, Of(ColorPalette.FieldArea.red).Length);

        string[] Of(SkiaSharp.SKColor color) =>
            [.. CricketFieldShape.All.Where(zone => zones.ColorOf(zone) == color).Select(static zone => zone.Position).Order()];
    }
}
