using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Panels;
using Quendrix.Game.Ui.Style;
using static Quendrix.Game.Ui.Panels.SlidePanelBehavior;
using static Quendrix.Showcase.ShowcaseScene;

namespace Quendrix.Showcase;

/// <summary>Panels from all sides, and a table of which a part always stays in sight.</summary>
internal sealed class PanelCard : Card
{
    private const float TableLength = 1100;
    private const float InSight = 420;

    private static readonly (Side Side, string English, string Thai)[] Sides =
        [(Side.Left, "Left", "ซ้าย"), (Side.Right, "Right", "ขวา"), (Side.Top, "Top", "บน"), (Side.Bottom, "Bottom", "ล่าง")];

    public PanelCard()
    {
        Title = Say("Panels", "แผง");
        Accent = ColorPalette.MatchType.super_league;
        Grow = 1;
        var panels = Sides.Select(static side => new SlidePanelBehavior(side.Side, side.Side is Side.Left or Side.Right ? 560 : 300)
        {
            Content = new Panel
            {
                Fill = Surface.Head, Shadow = Surface.CardShadow, Flow = new ColumnFlow { Horizontal = Align.Center, Vertical = Align.Center },
                Children = [new Label { Text = Say($"From the {side.English.ToLowerInvariant()}", $"มาจากด้าน{side.Thai}"), Style = Lettering.Title }],
            },
        }).ToArray();
        var buttons = new Row(16, align: Align.Center)
        {
            Place = Place.Inside(new Insets(0, 0, TableLength, 0)),
            Children = [.. Sides.Zip(panels, static (side, panel) => new TextButton(Say(side.English, side.Thai), panel.Open))],
        };
        Body = [new Panel { Grow = 1, Fill = Surface.Banner, Children = [buttons, WideTable(), .. panels] }];
    }

    private static SlidePanelBehavior WideTable()
    {
        var handle = new IconButton("back") { Weight = ButtonWeight.Main };
        var table = new SlidePanelBehavior(Side.Right, TableLength)
        {
            Peek = InSight, HasOverlay = false, Handle = handle, IsExpanding = true,
            Content = new Panel
            {
                Fill = Surface.Card, Shadow = Surface.CardShadow, Flow = new ColumnFlow(),
                Children =
                [
                    new Table<int>(
                        new(Say("Name", "ชื่อ"), InSight, static i => Say($"Player {i}", $"ผู้เล่น {i}")) { Align = Align.Start },
                        new(Say("Age", "อายุ"), 200, static i => $"{18 + i % 17}") { IsSpare = true },
                        new(Say("Runs", "รัน"), 200, static i => $"{i * 37 % 900}") { IsSpare = true },
                        new(Say("Wickets", "วิกเก็ต"), 200, static i => $"{i * 7 % 60}") { IsSpare = true })
                    { Items = [.. Enumerable.Range(1, 200)] },
                ],
            },
        };
        handle.Clicked.Add(table.Toggle);
        table.OnStartTransition.Add(isOpen => handle.Icon = isOpen ? "forward" : "back");
        return table;
    }
}
