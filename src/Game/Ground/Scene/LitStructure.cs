using System.Collections.Concurrent;
using System.Numerics;
using Quendrix.Engine.Solids;
using Quendrix.Model.Ground;
using SkiaSharp;

namespace Quendrix.Game.Ground.Scene;

/// <summary>A building at its place, with the light on it and its shadow on the floor. Made once for each look, and kept.</summary>
internal sealed class LitStructure
{
    private const float ShadePixelsPerMetre = 2.5f;
    private const int MostKept = 16;

    private static readonly ConcurrentDictionary<Look, Lazy<LitStructure>> Known = new();

    private readonly Plan plan;
    private readonly SKBitmap? shade;
    private readonly SKRectI shaded;

    private LitStructure(Look look, bool isPlain)
    {
        var structure = Structures.Build(look);
        var facets = structure.Solid.Facets;
        plan = structure.Plan;
        Anchors = structure.Anchors.ToDictionary(static pair => pair.Key, pair => Vector3.Transform(pair.Value, look.Place));
        if (isPlain)
        {
            Mesh = LightBaker.Plain(facets);
            return;
        }
        var shape = new Mesh(facets);
        using var light = new Shade(shape);
        Mesh = LightBaker.Bake(facets, light);
        shaded = ShadedBy(shape.Bounds);
        shade = light.OnFloor(shaded, ShadePixelsPerMetre);
    }

    public Mesh Mesh { get; }

    public IReadOnlyDictionary<FacilityType, Vector3> Anchors { get; }

    public static LitStructure Of(Look look)
    {
        if (Known.Count > MostKept) Known.Clear();
        return Known.GetOrAdd(look, static look => new Lazy<LitStructure>(() => new LitStructure(look, isPlain: false))).Value;
    }

    /// <summary>At once, without shadows unless they are known already.</summary>
    public static LitStructure Quick(Look look) =>
        Known.TryGetValue(look, out var known) && known.IsValueCreated ? known.Value : new LitStructure(look, isPlain: true);

    public void DrawPlan(SKCanvas canvas) => plan.Draw(canvas);

    public void DrawShade(SKCanvas canvas)
    {
        if (shade is null) return;
        using var paint = new SKPaint { BlendMode = SKBlendMode.Modulate };
        using var image = SKImage.FromBitmap(shade);
        canvas.DrawImage(image, shaded, new SKSamplingOptions(SKFilterMode.Linear), paint);
    }

    private static SKRectI ShadedBy(Box bounds)
    {
        const float contact = 6;
        var sun = Daylight.TowardsSun;
        var (x, z) = (-sun.X / sun.Y * bounds.Max.Y, -sun.Z / sun.Y * bounds.Max.Y);
        return SKRectI.Ceiling(new SKRect(bounds.Min.X - contact, bounds.Min.Z - contact, bounds.Max.X + x + contact, bounds.Max.Z + z + contact),
            outwards: true);
    }
}
