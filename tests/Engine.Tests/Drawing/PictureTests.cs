using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Harness;
using SkiaSharp;

namespace Quendrix.Engine.Tests.Drawing;

/// <summary>Looks at single pixels of the window, at places measured from its upper left corner.</summary>
public sealed class PictureTests : IDisposable
{
    private static readonly SKColor Red = new(0xFFFF0000);
    private static readonly SKColor Blue = new(0xFF0000FF);
    private static readonly SKColor DarkRed = new(0xFF800000);
    private static readonly SKColor DarkBlue = new(0xFF000080);
    private static readonly SKColor Grey = new(0xFF4C4C4C);

    /// <summary>Red on the left, blue on the right.</summary>
    private static readonly Sprite Halves = new PaintedSprite(new Vector2(40, 20), static canvas =>
    {
        canvas.DrawRect(0, 0, 20, 20, new SKPaint { Color = Red });
        canvas.DrawRect(20, 0, 20, 20, new SKPaint { Color = Blue });
    });

    private readonly HeadlessWindow window = new();

    public void Dispose() => window.Dispose();

    public static TheoryData<Image, SKColor[]> Images => new()
    {
        // At 1/8, 3/8, 5/8 and 7/8 of a place of 80 × 80.
        { new Image(), [Red, Red, Blue, Blue] },
        { new Image { Mirrored = true }, [Blue, Blue, Red, Red] },
        { new Image { FillAmount = 0.7f }, [Red, Red, Blue, SKColors.Black] },
        { new Image { FillAmount = 0 }, [SKColors.Black, SKColors.Black, SKColors.Black, SKColors.Black] },
        { new Image { Tint = Red }, [Red, Red, SKColors.Black, SKColors.Black] },
        { new Image { Grey = true }, [Grey, Grey, new SKColor(0xFF1C1C1C), new SKColor(0xFF1C1C1C)] },
        { new Image { Opacity = 0.5f }, [DarkRed, DarkRed, DarkBlue, DarkBlue] },
        { new Image { Slices = new Insets(4, 0, 18, 0) }, [Red, Red, Red, Blue] },
    };

    [Theory]
    [MemberData(nameof(Images))]
    public void An_image_shows_its_sprite_as_it_is_told(Image image, SKColor[] expected)
    {
        image.Sprite = Halves;
        image.Place = Place.TopLeft(100, 100, 80, 80);
        window.Stage.Kept.Add(image);
        Assert.Equal(expected, Look((110, 140), (130, 140), (150, 140), (170, 140)));

        image.Stretched = true;
        Assert.Equal(expected, Look((110, 175), (130, 105), (150, 105), (170, 175)));
    }

    [Theory]
    [InlineData(1080, 100.4f)]
    [InlineData(720, 100)]
    [InlineData(1440, 33.3f)]
    public void Pictures_and_panels_are_sharp_at_any_place_and_window_size(int height, float x)
    {
        window.Resize(height * 16 / 9, height);
        window.Stage.Kept.Add(new Image { Sprite = Halves, Place = Place.TopLeft(x, x, 60, 30) });
        window.Stage.Kept.Add(new Panel
        {
            Place = Place.TopLeft(x + 100, x, 400, 400), Fill = Blue, ClipsChildren = true,
            Children = [new Panel { Place = Place.Fill, Fill = Red }],
        });
        using var picture = window.Snapshot();
        Assert.Equal(new HashSet<SKColor> { SKColors.Black, Red, Blue }, picture.Pixels.ToHashSet());
    }

    [Theory]
    [InlineData(1080)]
    [InlineData(720)]
    [InlineData(600)]
    public void A_gradient_reaches_the_edges_of_what_it_fills(int height)
    {
        window.Resize(height * 16 / 9, height);
        window.Stage.Kept.Add(new Panel
        {
            Place = Place.Center(800, 313), Fill = Blue, Children =
            [
                new Panel { Place = Place.Top(140), Fill = new Fill(Red, 0xFFC00000) },
                new Panel { Place = Place.Inside(new Insets(0, 140, 0, 0)), Fill = Red },
            ],
        });
        using var picture = window.Snapshot();
        Assert.DoesNotContain(Blue, picture.Pixels);
    }

    [Fact]
    public void A_text_of_fixed_size_is_drawn_anew_and_nothing_else()
    {
        var clock = new Label { Place = Place.TopLeft(100, 100, 90, 40), Text = "00:10" };
        window.Stage.Kept.Add(new Panel
        {
            Place = Place.TopLeft(90, 90, 400, 300), Fill = Red, Opacity = 0.8f,
            Children = [clock, new Panel { Place = Place.TopLeft(50, 30, 100, 100), Fill = DarkBlue.WithAlpha(99) }],
        });
        using var picture = window.Snapshot();
        clock.Text = "00:09";
        Assert.InRange(window.Stage.Picture.StaleArea.Width, 90, 120);
        using (var canvas = new SKCanvas(picture)) window.Stage.Picture.Draw(canvas, isOverLast: true);
        using var anew = window.Snapshot();
        Assert.Equal(anew.Bytes, picture.Bytes);

        clock.Width = 80;
        Assert.True(window.Stage.Picture.StaleArea.Contains(1919, 1079));
    }

    [Fact]
    public void What_moves_alone_leaves_nothing_behind_however_it_changes()
    {
        var hand = new Panel
        {
            Place = Place.TopLeft(100, 100, 90, 240), Fill = Red, MovesAlone = true,
            Children = [new Panel { Place = Place.TopLeft(60, 60, 90, 90), Fill = Blue }],
        };
        window.Stage.Kept.Add(hand);
        foreach (var change in new Action[]
        {
            () => hand.Position += new Vector2(300, 0), () => hand.Scale = new Vector2(0.5f), () => hand.Rotation = 90, () => hand.Width = 40,
            () => hand.Pivot = new Vector2(0.5f), () => hand.ClipsChildren = true, () => hand.Opacity = 0.5f, () => hand.Active = false,
        })
        {
            using var picture = window.Snapshot();
            change();
            using (var canvas = new SKCanvas(picture)) window.Stage.Picture.Draw(canvas, isOverLast: true);
            using var anew = window.Snapshot();
            Assert.Equal(anew.Bytes, picture.Bytes);
        }
    }

    [Fact]
    public void A_sprite_is_painted_once_for_each_size_and_the_least_used_give_way()
    {
        var paintings = 0;
        Sprite Counted() => new PaintedSprite(new Vector2(100), canvas =>
        {
            paintings++;
            canvas.DrawPaint(new SKPaint { Color = Red });
        });
        var image = window.Stage.Kept.Add(new Image { Sprite = Counted(), Place = Place.TopLeft(0, 0, 100, 100) });
        for (var i = 0; i < 3; i++) Draw();
        window.Resize(1280, 720);
        for (var i = 0; i < 3; i++) Draw();
        Assert.Equal(2, paintings);

        var room = 1280 * 720 * 4 * 4;
        var ground = window.Stage.Kept.Add(new Image { Place = Place.Fill, Stretched = true });
        for (var i = 0; i < 9; i++)
        {
            ground.Sprite = Counted();
            Draw();
            Assert.InRange(window.Stage.Picture.Kept.Bytes, 1, room);
        }
        Assert.Equal(11, paintings);
        Assert.True(image.IsShown);
    }

    [Fact]
    public void A_card_cuts_its_contents_at_round_corners_and_throws_a_shadow()
    {
        window.Stage.Picture.Ground = SKColors.White;
        window.Stage.Kept.Add(new Panel
        {
            Place = Place.TopLeft(100, 100, 400, 300), Fill = Blue, Radius = new Corners(40, 0, 40, 0), ClipsChildren = true,
            Shadow = new Shadow(SKColors.Black, 20, 10), Children = [new Panel { Place = Place.Top(50), Fill = Red }],
        });
        Assert.Equal([SKColors.White, Red, Red, Blue], Look((102, 102), (498, 102), (300, 149), (300, 151)));
        Assert.Equal([new SKColor(0xFF000000), SKColors.White], Look((300, 404), (300, 90)));
    }

    [Fact]
    public void A_faded_group_is_one_picture_with_all_that_hangs_out_of_it()
    {
        window.Stage.Kept.Add(new Panel
        {
            Place = Place.TopLeft(100, 100, 100, 100), Fill = Blue, Opacity = 0.5f,
            Children = [new Panel { Place = Place.TopLeft(50, 50, 200, 20), Fill = Red }],
        });
        Assert.Equal([DarkBlue, DarkRed, DarkRed], Look((110, 110), (160, 160), (340, 160)));
    }

    [Fact]
    public void A_strip_fades_into_its_ground_where_there_is_more()
    {
        var strip = new ScrollView
        {
            Place = Place.TopLeft(100, 100, 400, 50), Horizontal = true, Vertical = false, ShowsBars = false, FadesEdges = true,
            Content = new Panel { Width = 600, Fill = Red },
        };
        window.Stage.Kept.Add(new Panel { Place = Place.TopLeft(0, 0, 600, 200), Fill = Blue, Children = [strip] });
        window.Frames(2);
        var (left, middle, right) = ((101, 120), (300, 120), (498, 120));
        Assert.Equal([Red, Red], Look(left, middle));
        Assert.True(Look(right)[0].Blue > 230);
        strip.HorizontalPosition = 1;
        window.Frames(2);
        Assert.Equal([Red, Red], Look(middle, right));
        Assert.True(Look(left)[0].Blue > 230);
    }

    [Fact]
    public void Layers_on_kept_pixels_look_like_others_and_keep_nothing_of_what_they_showed()
    {
        var fading = new Panel { Place = Place.TopLeft(30, 30, 500, 300), Fill = Red, Radius = 30 };
        var within = new Panel { Place = Place.TopLeft(250, 200, 400, 300), Fill = Blue, Opacity = 0.7f, Children = [new Label { Text = "Overs" }] };
        fading.Add(within);
        window.Stage.Kept.Add(new Panel { Place = Place.TopLeft(60, 60, 800, 400), Fill = Grey, Radius = 50, ClipsChildren = true, Children = [fading] });
        window.Resize(960, 540);
        using var layerPixels = new LayerPixels();
        using var picture = new SKBitmap(960, 540);
        using var canvas = new SKCanvas(picture);
        foreach (var (opacity, isInside) in new[] { (0.9f, true), (0.4f, false), (0.2f, true), (1, true) })
        {
            (fading.Opacity, within.Active) = (opacity, isInside);
            window.Frames(1);
            window.Stage.Picture.Draw(canvas, isOverLast: false, layerPixels);
            using var expected = window.Snapshot();
            Assert.True(expected.Bytes.Zip(picture.Bytes).All(static pair => Math.Abs(pair.First - pair.Second) <= 1));
        }
    }

    [Fact]
    public void What_fails_to_draw_is_left_out_and_the_rest_stays()
    {
        ErrorLog.Expect("Broken can't be drawn");
        var broken = new PaintedSprite(new Vector2(10), static _ => throw new InvalidOperationException("as asked"));
        window.Stage.Kept.Add(new Image { Name = "Broken", Sprite = broken });
        window.Stage.Kept.Add(new Panel { Place = Place.TopLeft(0, 0, 10, 10), Fill = Red });
        Draw();
        Assert.Equal([Red], Look((5, 5)));
    }

    private SKColor[] Look(params (int X, int Y)[] places)
    {
        using var picture = window.Snapshot();
        return Array.ConvertAll(places, place => picture.GetPixel(place.X, place.Y));
    }

    private void Draw()
    {
        window.Frames(1);
        window.Snapshot().Dispose();
    }
}
