namespace Quendrix.Engine.Text;

/// <summary>A text as glyphs, not yet broken into lines. Made once and kept until the text or its look changes.</summary>
internal sealed class ShapedText(string text, IReadOnlyList<Cluster> clusters, GlyphRun last, IReadOnlyList<string> wholeWords)
{
    private bool[]? breaks;

    public string Text { get; } = text;

    public IReadOnlyList<Cluster> Clusters { get; } = clusters;

    public float LargestIndent { get; } = clusters.Select(static cluster => cluster.Run.Source.Indent).DefaultIfEmpty().Max();

    public int HighestLevel { get; } = clusters.Select(static cluster => (int)cluster.Run.Level).DefaultIfEmpty().Max();

    public bool HasPictures { get; } = clusters.Any(static cluster => cluster.Run.Picture is not null);

    /// <summary>The run that the cluster belongs to; behind the end of the text, the last one.</summary>
    public GlyphRun RunAt(int cluster) => cluster < Clusters.Count ? Clusters[cluster].Run : last;

    public int StartOf(int cluster) => cluster < Clusters.Count ? Clusters[cluster].Start : Text.Length;

    public bool EndsLine(int cluster) => Text[Clusters[cluster].Start] == '\n';

    public bool IsBlank(int cluster) => char.IsWhiteSpace(Text[Clusters[cluster].Start]);

    public bool BreaksBefore(int cluster) => (breaks ??= LineBreaks.In(Text, wholeWords))[Clusters[cluster].Start];
}
