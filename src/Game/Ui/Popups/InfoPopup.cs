using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Startup;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Ui.Popups;

/// <summary>Explains a page. A text longer than the screen is scrolled.</summary>
public sealed class InfoPopup : BasePopup
{
    private const float TallestText = 700;

    private readonly RichLabel detailText = new() { Style = Lettering.Body, Wraps = true };
    private readonly ScrollView scroll;

    public InfoPopup()
    {
        scroll = new ScrollView { Content = new Column(padding: new Insets(36, 28)) { Children = [detailText] } };
        Frame = new PopupFrame(width: 1100) { Padding = default, Body = [scroll] };
    }

    public static bool Has(string topic) => LocalizationManager.Instance.HasText($"info_{topic}_content");

    public void Show(string topic)
    {
        Frame.Title = Localize($"info_{topic}_title");
        detailText.Text = string.Concat(Localize($"info_{topic}_content").Split('\n').Select(Format)).TrimEnd();
        scroll.Height = Math.Min(scroll.Content.ContentHeight(Frame.ActualSize.X), TallestText);
        scroll.VerticalPosition = 1;
    }

    private static string Format(string line) => line switch
    {
        ['#', ' ', .. var header] => Header(header),
        ['-', ' ', .. var list] => List(list),
        _ => $"{line}\n",
    };

    private static string Header(string header) => $"<line-height=140%><alpha=#FF><b>{header}</b>\n";

    private static string List(string list) => $"<line-height=100%><alpha=#AA>•<indent=2%>{list}</indent>\n";
}
