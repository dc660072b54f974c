using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Core.Localization;
using Quendrix.Game.Ui.Style;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Tests.Ui.Looks;

/// <summary>Every widget of the style kit, in the language of the machine.</summary>
internal sealed class KitLook : Element
{
    public KitLook()
    {
        Place = Place.Fill;
        Children = [Buttons(), Entries(), States(), OnDarkGround()];
    }

    private static Card Buttons() => new()
    {
        Place = Place.TopLeft(32, 32, 900, 480), Title = Say("Buttons", "ปุ่ม"), Padding = new Insets(28), Spacing = 20,
        Body =
        [
            new Row(16)
            {
                Children =
                [
                    new TextButton(Say("Play now", "เล่นเลย")), new TextButton(Say("Cancel", "ยกเลิก")) { Weight = ButtonWeight.Outlined },
                    new TextButton(Say("Sell", "ขาย")) { Weight = ButtonWeight.Gold },
                    new TextButton(Say("Remove", "ลบออก")) { Weight = ButtonWeight.Danger, Icon = "remove" },
                ],
            },
            new Row(16)
            {
                Children =
                [
                    new TextButton(Say("Train", "ฝึกซ้อม")) { Cost = new Amount(IconType.Token, "12") },
                    new TextButton(Say("Buy", "ซื้อ")) { Weight = ButtonWeight.Gold, Cost = new Amount(IconType.Money, "1.25M") },
                    new TextButton(Say("Not now", "ยังไม่ได้")) { Interactable = false },
                ],
            },
            new Row(16)
            {
                Children =
                [
                    new IconButton("edit") { Weight = ButtonWeight.Main }, new IconButton("search") { Weight = ButtonWeight.Outlined },
                    new IconButton("plus") { Weight = ButtonWeight.Gold },
                    new TextButton(Say("Look for another club", "ค้นหาสโมสรอื่นอีกครั้ง")) { Width = 250 },
                ],
            },
            new Row(28)
            {
                Children =
                [
                    new CheckBox(Say("Remember me", "จดจำฉัน")) { IsOn = true }, new CheckBox(Say("Music", "เพลง")), new Switch { IsOn = true },
                    new Switch(),
                ],
            },
        ],
    };

    private static Card Entries() => new()
    {
        Place = Place.TopLeft(960, 32, 928, 480), Title = Say("Your club", "สโมสรของคุณ"), Note = Say("Step 1 of 2", "ขั้นที่ 1 จาก 2"),
        Padding = new Insets(28), Spacing = 16,
        Body =
        [
            new Field(Say("Name", "ชื่อ"), new InputField { Placeholder = Say("At most 30 characters", "ไม่เกิน 30 ตัวอักษร") })
            {
                Problem = Say("Another club has this name already.", "มีสโมสรอื่นใช้ชื่อนี้แล้ว"),
            },
            new Field(Say("Country", "ประเทศ"), new CountryDropdown()),
            new Slider { Height = 44, Value = 0.4f },
        ],
    };

    private static Card States()
    {
        var pages = new TabPages(
            (Say("League", "ลีก"), static () => new EmptyNote(
                Say("There are no matches yet.", "ยังไม่มีการแข่งขัน"), new TextButton(Say("Find one", "ค้นหา")))),
            (Say("Cup", "ถ้วย"), static () => new Loading()));
        pages.Tabs.Choices[1].HasNotice = true;
        return new Card { Place = Place.TopLeft(32, 540, 900, 500), Body = [pages] };
    }

    private static Column OnDarkGround() => new(24, horizontal: Align.Start)
    {
        Place = Place.TopLeft(960, 540, 928, 500),
        Children =
        [
            new Segments(Say("Regular", "ปกติ"), Say("Power play", "พาวเวอร์เพลย์")),
            new Row(16)
            {
                Children =
                [
                    new CountPill(IconType.Money, "1.25M", static () => { }), new CountPill(IconType.Fund, "3K"),
                    new Pill("clock", Say("Next match in", "แข่งนัดต่อไปใน"), "00:42:10"),
                ],
            },
            new Row(16)
            {
                Children =
                [
                    new IconButton("menu"), new IconButton("settings"), new LevelRing { Level = "12", Progress = 0.3f }, new Flag("THA", 56),
                    new RoleBadge(), new FormBadges { Results = "WLT–" },
                ],
            },
            new Card
            {
                Width = 900, Padding = new Insets(28), Spacing = 16,
                Body =
                [
                    new Row(28) { Children = [new ConditionMeter { Percent = 66 }, new Stars { Value = 3 }, new Fact(Say("Wage", "ค่าเหนื่อย"), "9.2K")] },
                ],
            },
        ],
    };

    private static string Say(string english, string thai) => LocalizationManager.Instance.CurrentLangID == "TH" ? thai : english;
}
