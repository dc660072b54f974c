using Quendrix.Server.Live.Engine;

namespace Quendrix.Server.Tests.Live;

public sealed class FieldTests
{
    /// <summary>Stored names are not always those of cricket: what counts is where the drawn field has the place.</summary>
    [Theory]
    [InlineData("Slip 1", 100, 37)]
    [InlineData("Short Fine Leg", -100, 37)]
    [InlineData("Gully", -55, 42)]
    [InlineData("Leg Gully", 55, 42)]
    [InlineData("Point", -15, 45)]
    [InlineData("Short Third Man", 150, 28)]
    public void A_fielder_stops_the_balls_that_come_to_where_he_is_drawn(string position, double degrees, double metres)
    {
        var ring = new[] { "Slip 1", "Short Fine Leg", "Gully", "Leg Gully", "Point", "Silly Point", "Short Third Man", "Fly Slip" };
        var field = new Field(new TeamSheet(TestSide.Bring(TestSide.Make(1)), average: 60), [.. ring.Index()]);

        Assert.Equal(position, ring[field.FindStop(new Shot(degrees * Math.PI / 180, Carry: 0, Hang: 0, Roll: metres)).Player]);
    }
}
