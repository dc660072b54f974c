using Quendrix.Engine.Text;
using SkiaSharp;

namespace Quendrix.Engine.Tests.Text;

public sealed class MarkupTests
{
    private static readonly TextStyle Style = new(20) { Color = new SKColor(0xFF112233) };

    public static TheoryData<string, TextRun[]> Cases { get; } = new()
    {
        { "plain", [Run("plain")] },
        { "", [Run("")] },
        { "a<b>b</b>c", [Run("a"), Bold("b"), Run("c")] },
        { "3<sup>rd</sup>", [Run("3"), Run("rd") with { IsRaised = true }] },
        { "<color=#FF8000>a<color=white>b</color>c</color>d",
            [Colored("a", 0xFFFF8000), Colored("b", 0xFFFFFFFF), Colored("c", 0xFFFF8000), Run("d")] },
        { "<color=#FF800040>to the end", [Colored("to the end", 0x40FF8000)] },
        { "a</color>b<color=white></color>c", [Run("ab"), Run("c")] },
        { "a<alpha=#00>b<alpha=#FF>c", [Run("a"), Colored("b", 0x00112233), Colored("c", 0xFF112233)] },
        { "<size=30>a</size><size=50%>b", [Run("a") with { Size = 30 }, Run("b") with { Size = 10 }] },
        { "a<size=0>hidden<sprite=1>\n</size>b<size=0%>hidden", [Run("a"), Run("b")] },
        { "5<sprite=12>x", [Run("5"), Run("\uFFFC") with { Picture = 12 }, Run("x")] },
        { "a<br>b", [Run("a\nb")] },
        { "<line-height=140%>a\n<line-height=100%>•<indent=2%>b</indent>c",
            [Run("a\n") with { LineHeight = 1.4f }, Run("•"), Run("b") with { Indent = 0.02f }, Run("c")] },
        { "<b>a<color=white>b</b>c",
            [Bold("a"), Bold("b") with { Color = SKColors.White }, Colored("c", 0xFFFFFFFF)] },
        { "<foo>, 3 < 4, <size=big>, <color=#12>, <b", [Run("<foo>, 3 < 4, <size=big>, <color=#12>, <b")] },
    };

    [Theory]
    [MemberData(nameof(Cases))]
    public void Tags_make_runs(string text, TextRun[] runs) => Assert.Equal(runs, Markup.Read(text, Style));

    [Theory]
    [InlineData("<b>Bob</b> <size=900>")]
    [InlineData("</color><<br>>")]
    [InlineData("<\u2060b>")]
    public void What_players_typed_shows_to_the_letter(string typed)
    {
        var runs = Markup.Read($"<b>{Markup.Escape(typed)}</b>", Style);
        Assert.Equal([Bold(typed)], runs);
    }

    private static TextRun Run(string text) => new(text, 20);

    private static TextRun Bold(string text) => Run(text) with { Weight = FontWeight.Bold };

    private static TextRun Colored(string text, uint color) => Run(text) with { Color = new SKColor(color) };
}
