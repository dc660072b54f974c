using System.Numerics;
using Quendrix.Engine.Solids;
using SkiaSharp;

namespace Quendrix.Engine.Tests.Solids;

public class SolidPainterTests
{
    private static readonly Vector2 Screen = new(240, 160);

    private static readonly Floor Lawn = new(static canvas => canvas.DrawRect(0, 0, 30, 30, new SKPaint { Color = SKColors.Blue }), 40, 4, SKColors.Green);

    [Theory]
    [InlineData(0)]
    [InlineData(35)]
    [InlineData(200)]
    public void The_nearer_one_hides_the_farther_whatever_came_first(float degrees)
    {
        var view = ViewFrom(degrees);
        var towardsEye = Vector3.Normalize(view.Eye with { Y = 0 }) * 12;
        Solid near = new(), far = new();
        near.Box(towardsEye.X, towardsEye.Z, 6, 6, 0, 6, SKColors.Red);
        far.Box(-towardsEye.X, -towardsEye.Z, 6, 6, 0, 30, SKColors.White);
        var (a, b) = (LightBaker.Plain(near.Facets), LightBaker.Plain(far.Facets));
        using var one = Paint(view, [a, b]);
        using var other = Paint(view, [b, a]);
        Assert.Equal(one.Pixels, other.Pixels);
        var place = view.Project(towardsEye + Vector3.UnitY * 3);
        var pixel = one.GetPixel((int)place.X, (int)place.Y);
        Assert.True(pixel.Red > 60 && pixel.Green < 40, $"{pixel}");
    }

    [Fact]
    public void Faces_that_share_an_edge_leave_no_gap()
    {
        var solid = new Solid();
        for (var i = 0; i < 90; i++)
        {
            var (a, b) = (i * MathF.Tau / 90, (i + 1) * MathF.Tau / 90);
            solid.Lamp(SKColors.Red, Vector3.UnitY, new Vector3(0, 1, 0), new(MathF.Cos(a) * 9, 1, MathF.Sin(a) * 9),
                new(MathF.Cos(b) * 9, 1, MathF.Sin(b) * 9));
        }
        var mesh = LightBaker.Plain(solid.Facets);
        for (var degrees = 0; degrees < 90; degrees += 7)
        {
            var view = ViewFrom(degrees);
            using var picture = Paint(view, [mesh]);
            for (var angle = 0f; angle < MathF.Tau; angle += 0.01f)
                for (var away = 0f; away < 8.5f; away += 0.4f)
                {
                    var place = view.Project(new Vector3(MathF.Cos(angle) * away, 1, MathF.Sin(angle) * away));
                    Assert.Equal(SKColors.Red, picture.GetPixel((int)place.X, (int)place.Y));
                }
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_floor_lies_where_it_was_painted_in_motion_and_at_rest(bool isStill)
    {
        foreach (var degrees in new[] { 0, 50, 140, 290 })
        {
            var view = ViewFrom(degrees);
            using var picture = Paint(view, [], isStill);
            Assert.Equal(SKColors.Blue, ColorAt(picture, view, 5, 5));
            Assert.Equal(SKColors.Green, ColorAt(picture, view, -5, 5));
            Assert.Equal(SKColors.Green, ColorAt(picture, view, 5, -5));
        }
    }

    [Fact]
    public void A_roof_shades_what_is_below_it_and_what_lies_behind_it_from_the_sun()
    {
        var solid = new Solid();
        solid.Box(0, 0, 20, 20, 9, 10, SKColors.White);
        using var shade = new Shade(new Mesh(solid.Facets));
        var behind = -Daylight.TowardsSun / Daylight.TowardsSun.Y * 9;
        var (open, below, shadow) = (LightAt(new(-60, 0, -60)), LightAt(default), LightAt(behind with { Y = 0 }));
        Assert.True(open > 1.5f * shadow, $"{open} {shadow}");
        Assert.True(open > below * 1.2f, $"{open} {below}");

        float LightAt(Vector3 place) => shade.Light(SKColors.Gray, place, Vector3.UnitY).Length();
    }

    [Fact]
    public void A_place_on_the_screen_points_back_to_what_it_shows()
    {
        var view = ViewFrom(25) with { Center = new(70, 90) };
        Assert.Equal(new Vector2(70, 90), Flat(view.Project(Vector3.Zero)), new Near(0.01f));
        var point = new Vector3(7, 3, -4);
        var direction = view.Towards(Flat(view.Project(point)));
        Assert.True(Vector3.Distance(Vector3.Normalize(point - view.Eye), direction) < 0.001f);
        // Left-handed: what lies to the east is at the right of somebody who looks north.
        Assert.True(ViewFrom(0).Project(Vector3.UnitX).X > Screen.X / 2);
    }

    private static Vector2 Flat(Vector3 place) => new(place.X, place.Y);

    /// <summary>From the south, or so many degrees further round.</summary>
    private static View ViewFrom(float degrees)
    {
        var angle = float.DegreesToRadians(degrees);
        return new View(new Camera(new Vector3(-MathF.Sin(angle) * 60, 50, -MathF.Cos(angle) * 60), Vector3.Zero, 30), Screen);
    }

    private static SKColor ColorAt(SKBitmap picture, View view, float x, float z)
    {
        var place = view.Project(new Vector3(x, 0, z));
        return picture.GetPixel((int)place.X, (int)place.Y);
    }

    private static unsafe SKBitmap Paint(View view, Mesh[] meshes, bool isStill = false)
    {
        var picture = new SKBitmap(new SKImageInfo((int)Screen.X, (int)Screen.Y, SKColorType.Bgra8888, SKAlphaType.Opaque));
        using var painter = new SolidPainter();
        painter.Paint(view, Lawn, meshes, (uint*)picture.GetPixels(), picture.Width, isStill ? 4 : 1, isStill);
        return picture;
    }

    private sealed class Near(float distance) : IEqualityComparer<Vector2>
    {
        public bool Equals(Vector2 a, Vector2 b) => Vector2.Distance(a, b) < distance;

        public int GetHashCode(Vector2 place) => 0;
    }
}
