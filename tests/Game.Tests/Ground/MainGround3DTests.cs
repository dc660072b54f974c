using System.Numerics;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Game.Ground.Scene;
using Quendrix.Harness;
using Quendrix.Model.Ground;
using SkiaSharp;

namespace Quendrix.Game.Tests.Ground;

public sealed class MainGround3DTests : IDisposable
{
    private static readonly FacilityType[] Buildings =
        [FacilityType.Stadium, FacilityType.ParkingLot, FacilityType.ClubUtilities, FacilityType.HealthCare, FacilityType.Therapy];

    private readonly HeadlessWindow window = new();
    private readonly MainGround3D view = new() { Levels = Buildings.ToDictionary(static building => building, static _ => 5) };
    private readonly List<FacilityType> tapped = [];

    public MainGround3DTests()
    {
        view.Tapped.Add(tapped.Add);
        window.Stage.Kept.Add(view);
        Settle();
    }

    public void Dispose() => window.Dispose();

    [Fact]
    public void A_click_chooses_a_building_while_the_whole_ground_is_seen()
    {
        foreach (var building in Buildings) Click(building);
        Assert.Equal(Buildings, tapped);

        view.Focus = FacilityType.Therapy;
        window.Pass(1.1f);
        Click(FacilityType.Therapy);
        Assert.Equal(Buildings.Length, tapped.Count);

        view.Focus = FacilityType.Stadium;
        window.Pass(1.1f);
        Click(FacilityType.Field);
        Assert.Equal(FacilityType.Field, tapped[^1]);
    }

    /// <summary>As on a slow machine.</summary>
    [Fact]
    public void A_click_that_comes_and_goes_between_two_frames_counts_too()
    {
        var place = view.AnchorOf(FacilityType.HealthCare).Place;
        window.Hover(place.X, 1080 - place.Y + 12);
        window.Stage.Pointer.Press();
        window.Stage.Pointer.Release();
        window.Frames(5);
        Assert.Equal([FacilityType.HealthCare], tapped);
    }

    [Fact]
    public void Arrows_and_Enter_choose_too()
    {
        window.Stage.Keyboard.FocusByKeys(view);
        Type(Key.Right);
        Type(Key.Enter);
        Type(Key.Down);
        Type(Key.Enter);
        Assert.Equal([FacilityType.ClubUtilities, FacilityType.HealthCare], tapped);
    }

    [Fact]
    public void The_ground_follows_the_hand()
    {
        var before = view.AnchorOf(FacilityType.HealthCare).Place;
        window.Grab(before.X, 1080 - before.Y);
        window.Hover(before.X - 60, 1080 - before.Y);
        var after = view.AnchorOf(FacilityType.HealthCare).Place;
        window.Release();
        Assert.True(after.X < before.X - 30, $"{before} {after}");
        Assert.Empty(tapped);
    }

    [Fact]
    public void The_wheel_brings_it_nearer_up_to_a_limit()
    {
        var wide = Span();
        window.Hover(900, 500);
        for (var i = 0; i < 30; i++) window.Stage.Pointer.Wheel(Vector2.UnitY);
        Assert.InRange(Span() / wide, 1.35f, 1.6f);
        for (var i = 0; i < 60; i++) window.Stage.Pointer.Wheel(-Vector2.UnitY);
        Assert.InRange(Span() / wide, 0.97f, 1);

        float Span() => Vector2.Distance(view.AnchorOf(FacilityType.ParkingLot).Place, view.AnchorOf(FacilityType.HealthCare).Place);
    }

    [Theory]
    [InlineData(1920, 1080)]
    [InlineData(1024, 768)]
    public void Cards_cover_neither_the_ground_nor_the_building_in_front(int width, int height)
    {
        window.Resize(width, height);
        view.Covered = new Insets(0, 112, 572, 0);
        window.Pass(1.1f);
        foreach (var building in Buildings) AssertFree(building);
        view.Focus = FacilityType.ClubUtilities;
        window.Pass(1.1f);
        AssertFree(FacilityType.ClubUtilities);

        void AssertFree(FacilityType building)
        {
            var place = view.AnchorOf(building).Place;
            Assert.InRange(place.X, 0, view.ActualSize.X - 572);
            Assert.InRange(place.Y, 0, view.ActualSize.Y - 112);
        }
    }

    [Fact]
    public void At_rest_nothing_is_drawn_and_the_same_levels_build_nothing()
    {
        view.Levels = new Dictionary<FacilityType, int>(view.Levels);
        window.Pass(1);
        Assert.True(view.IsFine);
        Assert.False(window.Stage.Picture.IsStale);

        using var before = window.Snapshot();
        view.Levels = Buildings.ToDictionary(static building => building, static _ => 6);
        Settle();
        using var after = window.Snapshot();
        Assert.NotEqual(before.Pixels, after.Pixels);
    }

    /// <summary>From here a corner of the land lies level with the camera.</summary>
    [Fact]
    public void The_ground_looks_the_same_in_motion_and_at_rest()
    {
        window.Resize(1024, 768);
        (view.Levels, view.Covered) = (new Dictionary<FacilityType, int> { [FacilityType.Therapy] = 1 }, new Insets(0, 112, 572, 0));
        view.Focus = FacilityType.Therapy;
        window.Pass(1.1f);
        Settle();
        using var rested = window.Snapshot();
        view.Turn(0.001f);
        using var moving = window.Snapshot();
        var changed = rested.Pixels.Zip(moving.Pixels).Count(static pair => Math.Abs(pair.First.Green - pair.Second.Green) > 40);
        Assert.InRange(changed, 1, rested.Pixels.Length / 20);
    }

    [Fact]
    public void Every_building_can_be_raised_from_nothing_to_its_highest_level()
    {
        foreach (var building in Buildings)
        {
            var sizes = new HashSet<int>();
            for (var level = 0; level <= Structures.HighestLevel; level++)
                foreach (var construction in new[] { FacilityType.None, building })
                {
                    var look = new Look(building, level, SKColors.Red, Matrix4x4.Identity) { Field = level, Broadcasting = level, Construction = construction };
                    var structure = Structures.Build(look);
                    Assert.All(structure.Solid.Facets, static facet => Assert.True(float.IsFinite(facet.Normal.LengthSquared())));
                    Assert.Contains(building, structure.Anchors.Keys);
                    sizes.Add(structure.Solid.Facets.Count);
                }
            Assert.True(sizes.Count >= 20, $"{building} has levels that look alike");
        }
    }

    private void Click(FacilityType building)
    {
        // On the floor below the anchor, as a label hides the anchor itself.
        var place = view.AnchorOf(building).Place;
        window.Press(place.X, 1080 - place.Y + 12);
    }

    private void Type(Key key)
    {
        window.Stage.Keyboard.Press(new KeyPress(key));
        window.Frames(1);
    }

    private void Settle()
    {
        for (var start = DateTime.UtcNow; !view.IsFine && DateTime.UtcNow - start < TimeSpan.FromSeconds(60); Thread.Sleep(2))
        {
            window.Frames(1);
            window.Snapshot().Dispose();
        }
    }
}
