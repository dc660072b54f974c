namespace Quendrix.Engine.Text;

/// <summary>Plain text, shown to the letter: also for what other players typed.</summary>
public class Label : TextBlock
{
    public string Text
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Reshape();
        }
    } = "";

    public override string ShownText => Text;

    protected override IReadOnlyList<TextRun> Runs => [TextRun.Plain(Text, Style)];
}
