using Quendrix.Engine.Layout;
using Quendrix.Engine.Platform;
using Quendrix.Engine.Text;
using Quendrix.Harness;

namespace Quendrix.Engine.Tests.Text;

public sealed class LabelTests : IDisposable
{
    private const float NaN = float.NaN;
    private const string LongThai = "ผู้เล่นของคุณพร้อมสำหรับการแข่งขันนัดต่อไปแล้ว เลือกผู้เล่นสิบเอ็ดคน";

    private readonly HeadlessWindow window = new();

    public void Dispose() => window.Dispose();

    [Theory]
    [InlineData("Riverside Rovers won by 27 runs", 26, false)]
    [InlineData("Åpfel & yogis", 140, false)]
    [InlineData("ปู่ซื้อน้ำที่ฐานทัพ ญู", 90, false)]
    [InlineData("Squad (11)", 9, false)]
    [InlineData("A text that goes on in the next lines, as far as it needs to.\nAnd one more.", 40, true)]
    [InlineData(LongThai, 40, true)]
    public void What_is_drawn_fills_the_measured_box(string text, float size, bool wraps)
    {
        var label = new Label { Text = text, Style = new TextStyle(size), Wraps = wraps, Active = false };
        var width = wraps ? 400 : label.ContentWidth;
        var height = label.ContentHeight(width);
        label.Place = Place.TopLeft(200, 100, width, NaN);
        Show(label);
        var ink = Ink.On(window).Box;
        Assert.InRange(ink.Left, 199, 200 + size / 4);
        Assert.InRange(ink.Right, wraps ? 500 : 200 + width - size / 4, 201 + width);
        Assert.InRange(ink.Top, 99, 100 + size);
        Assert.InRange(ink.Bottom, 100 + height - size, 101 + height);
    }

    [Fact]
    public void Thai_marks_stand_above_each_other()
    {
        var label = Show(new Label { Text = "ที", Style = new TextStyle(100), Place = Place.TopLeft(200, 200, NaN, NaN) });
        var (vowel, width) = (Ink.On(window), label.ContentWidth);
        label.Text = "ที่";
        var both = Ink.On(window);
        Assert.Equal(width, label.ContentWidth);
        Assert.True(both.Box.Top < vowel.Box.Top - 5, "The tone mark stands above the vowel.");
        Assert.True(both.Pixels > vowel.Pixels + 100);
    }

    [Fact]
    public void Lines_of_Thai_begin_with_words()
    {
        var (breaks, simple) = (LineBreaks.In(LongThai, []), LineBreaks.WithoutDictionary(LongThai));
        const string word = "การแข่งขัน";
        var start = LongThai.IndexOf(word, StringComparison.Ordinal);
        Assert.True(breaks[start]);
        Assert.DoesNotContain(true, breaks[(start + 1)..(start + word.Length)]);
        Assert.True(simple.Count(static canBreak => canBreak) >= 5);
        Assert.All(Enumerable.Range(0, LongThai.Length).Where(place => breaks[place] || simple[place]), static place =>
            Assert.False(LongThai[place] is >= 'ะ' and <= 'ฺ' or >= '็' and <= '๎', $"A mark stands alone at {place}."));
    }

    [Fact]
    public void A_text_too_long_is_cut_or_shrinks_into_its_place()
    {
        var label = Show(new Label { Text = "Harbour Lions of the North", Style = new TextStyle(40) });
        label.Place = Place.TopLeft(100, 100, 300, 60);
        var cut = Ink.On(window).Box;
        Assert.InRange(cut.Right, 360, 400);
        label.SmallestSize = 15;
        var shrunk = Ink.On(window).Box;
        Assert.InRange(shrunk.Right, 360, 400);
        Assert.True(shrunk.Height < cut.Height * 0.8f);
        label.Text = "Lions";
        Assert.Equal(cut.Top, Ink.On(window).Box.Top);
    }

    [Fact]
    public void Lines_that_find_no_room_are_left_out()
    {
        var label = Show(new Label { Text = LongThai + "\n" + LongThai, Style = new TextStyle(30), Wraps = true, MaxLines = 2 });
        label.Place = Place.TopLeft(100, 100, 300, NaN);
        var line = new Label { Text = "ก", Style = label.Style }.ContentHeight(100);
        Assert.Equal(2 * line, label.ActualSize.Y, 0.1);
        (label.MaxLines, label.Height) = (0, 3 * line);
        Assert.InRange(Ink.On(window).Box.Bottom, 100 + 2.3f * line, 101 + 3 * line);
    }

    // Small letters stand for Hebrew ones, so that the order can be read here.
    [Theory]
    [InlineData("WON 3: ab gd", "WON 3: dg ba")]
    [InlineData("ab, gd 12.5 (h) OK", ")h( 12.5 dg ,ba OK")]
    [InlineData("ab \u202EOK", "ba \u202EOK")]
    public void Names_from_right_to_left_stand_in_texts_from_left_to_right(string text, string seen)
    {
        var written = string.Concat(text.Select(static unit => unit is >= 'a' and <= 'h' ? (char)('א' + unit - 'a') : unit));
        var shaped = Shaper.Shape(window.Stage.Services.Fonts, [new TextRun(written, 20)]);
        var line = new TextLine(shaped, 0, shaped.Clusters.Count, 0);
        var order = Enumerable.Range(0, shaped.Clusters.Count).OrderBy(line.PlaceOf).Select(cluster => text[shaped.Clusters[cluster].Start]);
        Assert.Equal(seen, string.Concat(order));
    }

    [Theory]
    [InlineData("😀👨‍👩‍👧❤️1️⃣🇹🇭")]
    [InlineData("نادي بانكوك 12 עברית 漢字 Ω 𒀀")]
    [InlineData("\ud83d lone \udc00 halves \u0000\u0007\t\r\n\u2028\uFFFE\u202E")]
    [InlineData("่ ่ ํ mark without a letter e\u0301\u0301\u0301\u0301")]
    [InlineData("")]
    [InlineData("\n\n")]
    public void Any_text_from_players_can_be_shown(string text)
    {
        var label = Show(new Label { Text = text, Place = Place.TopLeft(100, 100, NaN, NaN), Wraps = true });
        var whole = Ink.On(window);
        Assert.Equal(text.Trim().Length > 0, whole.Pixels > 0);
        label.Width = 30;
        Assert.True(Ink.On(window).Box.Right <= 140);
        Assert.True(label.ContentHeight(30) >= label.ContentHeight(1000));
        label.Wraps = false;
        Assert.True(Ink.On(window).Box.Right <= 140);
    }

    [Fact]
    public void Without_its_fonts_the_game_goes_on_with_those_of_the_system()
    {
        ErrorLog.Expect("There is no font");
        using var bare = new HeadlessWindow(change: static machine => machine with { Fonts = new FontStore(new AssetFolder("nowhere")) });
        var label = bare.Stage.Kept.Add(new Label { Text = "Lions ที่ 😀" });
        bare.Snapshot().Dispose();
        Assert.True(label.Painted);
    }

    private T Show<T>(T label) where T : TextBlock
    {
        label.Active = true;
        return window.Stage.Kept.Add(label);
    }
}
