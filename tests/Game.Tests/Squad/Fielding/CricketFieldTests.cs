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
            shirt.Add(new Label { Text = position.Name, Style = Lettering.Print with { Color = Ink.White }, Place = Place.At(0.5f, 0, float.NaN, float.NaN, 0, -20) });
        }
        window.Pass(0.1f);
        window.Picture("field-positions");

        var places = field.Children.Cast<Element>().Select(static shirt => shirt.WorldRect).ToArray();
        Assert.All(places, place => Assert.True(field.ContainsWorldPoint(place.Center)));
        Assert.All(places, place => Assert.Single(places, place.Overlaps));
    }
}
