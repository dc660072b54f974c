using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Hints;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Home.TopBar;

/// <summary>Leads to a page from anywhere. That on the screen has a ring.</summary>
internal sealed class PageButton : Button, IExplained
{
    private const float Side = 56;

    private static readonly PanelLook plain = new() { Fill = Surface.Glass, Radius = Side / 2 };
    private static readonly PanelLook chosen = plain with { BorderColor = Surface.Green, BorderWidth = 3 };

    private readonly Element mark;

    /// <param name="mark">Says that something waits there.</param>
    public PageButton(string page, Element mark, Action<string> open)
    {
        (Page, Name, Size, Look) = (page, $"bar_{page}", new(Side), plain);
        Children = [new Image { Place = Place.Center(32, 32), SpriteName = page }, this.mark = mark];
        mark.Active = false;
        Clicked.Add(() => open(page));
    }

    public string Page { get; }

    public bool IsMarked
    {
        get => mark.Active;
        set => mark.Active = value;
    }

    public bool IsOnScreen
    {
        set => Look = value ? chosen : plain;
    }

    public Element Explain() => HintBubble.Text(Localize(Page));
}
