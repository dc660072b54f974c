namespace Quendrix.Engine.Text;

/// <summary>Plain text, shown to the letter: also for what other players typed.</summary>
public class Label : TextBlock
{
    public override string ShownText => Text;

    protected override IReadOnlyList<TextRun> Runs => [TextRun.Plain(Text, Style)];
}
