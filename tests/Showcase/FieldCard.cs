using Quendrix.Engine.Layout;
using Quendrix.Game.Live.Field;
using Quendrix.Game.Live.Field.Signals;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Live;
using static Quendrix.Model.Live.MatchRecordEvent.Event;
using static Quendrix.Showcase.ShowcaseScene;

namespace Quendrix.Showcase;

/// <summary>All that a ball can come to, to be played on the field.</summary>
internal sealed class FieldCard : Row
{
    private readonly LiveMatch2DContent field = new() { Grow = 1 };
    private readonly CheckBox powerPlay = new(Say("Power play", "พาวเวอร์เพลย์"));

    public FieldCard() : base(28, new Insets(32, 24), vertical: Align.Stretch)
    {
        Add(field);
        Add(new Card
        {
            Title = Say("A ball", "ลูกบอล"), Width = 564,
            Body =
            [
                new Element
                {
                    Grow = 1, Flow = new GridFlow { Columns = 2, Cell = new(250, 60), Spacing = 16, Padding = new Insets(24) },
                    Children =
                    [
                        Ball(Say("Missed", "ตีไม่โดน"), BATSMAN_NOT_HIT_BALL),
                        Ball(Say("No run", "ไม่วิ่ง"), FILDER_CATCH_BALL_ON_GROUND),
                        Ball(Say("One run", "1 รัน"), FILDER_CATCH_BALL_ON_GROUND, 1),
                        Ball(Say("Two runs", "2 รัน"), FILDER_CATCH_BALL_ON_GROUND, 2),
                        Ball(Say("Three runs", "3 รัน"), FILDER_CATCH_BALL_ON_GROUND, 3),
                        Ball(Say("Four", "โฟร์"), BALL_HIT_BOUNDARY, 4),
                        Ball(Say("Six", "ซิกซ์"), BALL_OUT_OF_FIELD, 6),
                        Ball(Say("Bowled", "โบลด์"), BATSMAN_OUT_BOWL),
                        Ball(Say("Caught", "ถูกรับลูก"), BATSMAN_OUT_CAUGHT),
                        Ball(Say("LBW", "ขาบังไม้"), BATSMAN_OUT_LBW),
                        Ball(Say("Run out", "รันเอาต์"), BATSMAN_OUT_RUN, 1),
                        Ball(Say("Stumped", "สตัมป์"), BATSMAN_OUT_STUMPED),
                        Signal(Say("Wide", "ไวด์"), LiveMatch2DUmpire.SIGNAL.WB),
                        Signal(Say("No-ball", "โนบอล"), LiveMatch2DUmpire.SIGNAL.NO_BALL),
                    ],
                },
            ],
            Foot = [powerPlay, new Gap(), new TextButton(Say("Skip", "ข้าม"), field.Stop) { Weight = ButtonWeight.Outlined }],
        });
    }

    private TextButton Ball(string name, MatchRecordEvent.Event kind, int runs = 0) =>
        new(name, () => field.Play(SampleBall.Of(kind, runs, isPowerPlay: powerPlay.IsOn))) { Weight = ButtonWeight.Outlined };

    private TextButton Signal(string name, LiveMatch2DUmpire.SIGNAL signal) =>
        new(name, () => field.ShowSignal(signal)) { Weight = ButtonWeight.Outlined };
}
