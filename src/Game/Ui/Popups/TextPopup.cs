using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Ui.Popups;

/// <summary>A text to read, in which "# " begins a heading and "- " a point. One longer than the screen is scrolled.</summary>
public abstract class TextPopup : BasePopup
{
    private const float TallestText = 700;

    private readonly ScrollView scroll;

    protected TextPopup(string title, string text, params Node[] foot)
    {
        var detailText = new RichLabel { Style = Lettering.Body, Wraps = true, Text = Format(text) };
        scroll = new ScrollView { Content = new Column(padding: new Insets(36, 28)) { Children = [detailText] } };
        Frame = new PopupFrame(title, width: 1100) { Padding = default, Body = [scroll], Foot = foot };
    }

    public override void Activate()
    {
        base.Activate();
        scroll.Height = Math.Min(scroll.Content.ContentHeight(Frame.ActualSize.X), TallestText);
    }

    public static string Format(string text) => string.Concat(text.Split('\n').Select(FormatLine)).TrimEnd();

    private static string FormatLine(string line) => line switch
    {
        ['#', ' ', .. var header] => Header(header),
        ['-', ' ', .. var list] => List(list),
        _ => Paragraph(line),
    };

    private static string Header(string header) => $"<line-height=140%><alpha=#FF><b>{header}</b>\n";

    private static string Paragraph(string text) => $"<line-height=100%><alpha=#FF>{text}\n";

    private static string List(string list) => $"<line-height=100%><alpha=#AA>•<indent=2%>{list}</indent>\n";
}
