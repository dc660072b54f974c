namespace Quendrix.Engine.Text;

/// <summary>Text with the tags of <see cref="Markup"/>. Pass what players typed through <see cref="Markup.Escape"/>.</summary>
public class RichLabel : TextBlock
{
    public override string ShownText =>
        string.Concat(Runs.Where(static run => run is { Picture: null, Color: not { Alpha: 0 } }).Select(static run => run.Text));

    protected override IReadOnlyList<TextRun> Runs => Markup.Read(Text, Style);

    /// <summary>A text can fade the label's colour, so its runs know it.</summary>
    protected override void Recolor() => Reshape();
}
