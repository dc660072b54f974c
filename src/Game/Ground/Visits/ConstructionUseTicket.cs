using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Game.Core;
using SkiaSharp;

namespace Quendrix.Game.Ground.Visits;

/// <summary>A plan that is given flies into the middle of the screen, shines for a moment, and goes to the friend.</summary>
internal sealed class ConstructionUseTicket : Element
{
    private const float TicketSize = 110;
    private const float Largest = 3;
    private const float Tilt = 15;

    private readonly Panel dimming = new() { Place = Place.Fill, Fill = SKColors.Black.WithAlpha(150) };
    private readonly Rays rays = new() { Place = Place.Center(900, 900), IsOn = true };
    private readonly Image picture = new() { Place = Place.Center(TicketSize, TicketSize), SpriteName = "icon_construction_plan_outline" };

    public ConstructionUseTicket()
    {
        (Place, Active) = (Place.Fill, false);
        foreach (var part in new Element[] { dimming, rays, picture }) Add(part);
    }

    /// <param name="shown">Runs while it shines.</param>
    public void PlayFrom(Element button, Action shown)
    {
        Active = true;
        var from = (ToLocal(button.WorldPosition) ?? Vector2.Zero) - LocalRect.Center;
        Animate(1, progress => Pose(Vector2.Lerp(from, Vector2.Zero, progress), progress, shine: Slice(0.6f, 1, progress)), EaseType.easeInOutSine, end: () =>
        {
            shown();
            Animate(1, Leave, EaseType.easeInOutSine, delay: 0.5f, end: () => Active = false, property: nameof(PlayFrom));
        }, property: nameof(PlayFrom));
    }

    protected override void OnHidden()
    {
        StopTweens(nameof(PlayFrom));
        Active = false;
        base.OnHidden();
    }

    private static float Slice(float from, float to, float value) => Math.Clamp((value - from) / (to - from), 0, 1);

    private void Leave(float progress)
    {
        var outside = new Vector2(ActualSize.X / 2 + Largest * TicketSize, ActualSize.Y / 4);
        var (middle, end) = (outside.X / 2, outside);
        Pose(BezierCurve.GetPoint(Vector2.Zero, new Vector2(middle, 0), new Vector2(middle, end.Y), end, progress), 1, shine: 1 - Slice(0, 0.4f, progress));
        picture.Rotation = Tilt * (1 - progress);
        dimming.Opacity = 1 - Slice(0.8f, 1, progress);
        picture.Opacity = 1 - Slice(0.6f, 1, progress);
    }

    private void Pose(Vector2 place, float size, float shine)
    {
        picture.Position = rays.Position = place;
        picture.Scale = new Vector2(float.Lerp(1, Largest, size));
        picture.Rotation = Tilt * size;
        (dimming.Opacity, picture.Opacity, rays.Opacity) = (size, 1, shine);
    }
}
