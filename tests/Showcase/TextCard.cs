using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;
using static Quendrix.Showcase.ShowcaseScene;

namespace Quendrix.Showcase;

internal sealed class TextCard : Card
{
    public TextCard()
    {
        Title = Say("Texts", "ข้อความ");
        Note = Say("plain and rich", "ธรรมดาและมีสีสัน");
        Accent = ColorPalette.MatchType.cup;
        Padding = new Insets(28, 20);
        Spacing = 10;
        Body =
        [
            new Label { Text = "168 – 141", Style = Lettering.Score, TextAlign = Align.Center },
            new Label
            {
                Text = Say("A text that is longer than its place goes on in the next line, and ends there when it may have no more.",
                    "ข้อความที่ยาวกว่าที่ว่างจะขึ้นบรรทัดใหม่ และจบลงตรงนั้นเมื่อมีบรรทัดได้ไม่มากกว่านี้"),
                Style = Lettering.Body, Wraps = true, MaxLines = 2,
            },
            new RichLabel
            {
                Text = Say("<b>Won</b> by <color=#00A832>27 runs</color> on the 3<sup>rd</sup> day", "<b>ชนะ</b> <color=#00A832>27 รัน</color> ในวันที่ 3"),
                Style = Lettering.Body,
            },
            new Label { Text = "ที่นี่มีผู้เล่นเก่งที่สุด", Style = Lettering.Medium },
        ];
    }
}
