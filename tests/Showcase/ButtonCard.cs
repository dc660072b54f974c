using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;
using static Quendrix.Showcase.ShowcaseScene;

namespace Quendrix.Showcase;

internal sealed class ButtonCard : Card
{
    private readonly Label count = new() { Style = Lettering.Body };
    private int presses;

    public ButtonCard()
    {
        var off = Sample.Button(Say("Not now", "ยังไม่ได้"), Sample.Main, Press);
        off.Interactable = false;
        Title = Say("Buttons", "ปุ่ม");
        Accent = ColorPalette.MatchType.league;
        Body =
        [
            new Column(16, Sample.CardPadding)
            {
                Children =
                [
                    new Row(16) { Children = [Sample.Button(Say("Play now", "เล่นเลย"), Sample.Main, Press), Sample.Button(Say("Cancel", "ยกเลิก"), Sample.Plain, Press)] },
                    new Row(16) { Children = [Sample.Button(Say("Buy", "ซื้อ"), Sample.Gold, Press), off] },
                    count,
                ],
            },
        ];
        ShowCount();
    }

    private void Press()
    {
        presses++;
        ShowCount();
    }

    private void ShowCount() => count.Text = Say($"Pressed {presses} times", $"กดแล้ว {presses} ครั้ง");
}
