using System.Runtime.InteropServices;
using SkiaSharp;

namespace Quendrix.Engine.Text;

/// <summary>Gathers glyphs into one blob for each colour in a row, so that a plain text is drawn in one call.</summary>
internal sealed class BlobWriter : IDisposable
{
    private readonly SKTextBlobBuilder builder = new();
    private readonly List<ColoredBlob> blobs = [];
    private readonly List<ushort> glyphs = [];
    private readonly List<SKPoint> points = [];
    private GlyphRun? run;
    private bool isBlobOpen;

    public void Add(Cluster cluster, float x, float baseLine)
    {
        if (cluster.Run != run) Begin(cluster.Run);
        for (var i = cluster.FirstGlyph; i < cluster.FirstGlyph + cluster.GlyphCount; i++)
        {
            glyphs.Add(run!.Glyphs[i]);
            points.Add(run.Offsets[i] + new SKPoint(x, baseLine - run.Rise));
        }
    }

    public IReadOnlyList<ColoredBlob> Finish()
    {
        EndRun();
        EndBlob();
        return blobs;
    }

    public void Dispose() => builder.Dispose();

    private void Begin(GlyphRun next)
    {
        EndRun();
        if (next.Source.Color != run?.Source.Color) EndBlob();
        run = next;
    }

    private void EndRun()
    {
        if (glyphs.Count == 0) return;
        using var font = run!.Face.FontAt(run.Size);
        builder.AddPositionedRun(CollectionsMarshal.AsSpan(glyphs), font, CollectionsMarshal.AsSpan(points));
        glyphs.Clear();
        points.Clear();
        isBlobOpen = true;
    }

    private void EndBlob()
    {
        if (isBlobOpen) blobs.Add(new ColoredBlob(builder.Build()!, run!.Source.Color));
        isBlobOpen = false;
    }
}
