using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;
using static Quendrix.Showcase.ShowcaseScene;

namespace Quendrix.Showcase;

internal sealed class ButtonCard : Card
{
    private readonly Label count = new() { Style = Lettering.Body };
    private int presses;

    public ButtonCard()
    {
        Title = Say("Buttons", "ปุ่ม");
        Accent = ColorPalette.MatchType.league;
        Padding = new Insets(28, 20);
        Spacing = 16;
        Body =
        [
            new Row(16)
            {
                Children =
                [
                    new TextButton(Say("Play now", "เล่นเลย"), Press),
                    new TextButton(Say("Cancel", "ยกเลิก"), Press) { Weight = ButtonWeight.Outlined },
                ],
            },
            new Row(16)
            {
                Children =
                [
                    new TextButton(Say("Buy", "ซื้อ"), Press) { Weight = ButtonWeight.Gold, Cost = new Amount(UIManager.IconType.Token, "12") },
                    new TextButton(Say("Not now", "ยังไม่ได้"), Press) { Interactable = false },
                ],
            },
            new Row(16)
            {
                Children =
                [
                    new IconButton("plus", Press) { Weight = ButtonWeight.Main }, new IconButton("close", Press) { Weight = ButtonWeight.Outlined },
                    new IconButton("menu", Press) { Weight = ButtonWeight.Gold, Children = [new NoticeDot { Count = 3 }] },
                ],
            },
            count,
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
