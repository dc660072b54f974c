using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Hints;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Home.Menu;

/// <summary>Opens a page, and shows whether it is on the screen, closed for now, or has news.</summary>
internal sealed class MainMenuButton : Button, IExplained
{
    private static readonly PanelLook Off = new() { Fill = Surface.Glass, Radius = 20 };
    private static readonly PanelLook On = new() { Fill = Surface.Green.WithAlpha(70), Radius = 20, BorderColor = Surface.Green, BorderWidth = 3 };

    private readonly Image icon = new() { Width = 62, Height = 62 };
    private readonly Image padlock = new() { Place = Place.TopLeft(14, 14, 26, 26), SpriteName = "lock", InFlow = false, Active = false };
    private readonly NoticeDot notice = new() { Active = false };

    public MainMenuButton(string pageName, Action open)
    {
        Name = pageName;
        Sound = "click_mainmenu";
        Look = Off;
        Flow = new ColumnFlow { Spacing = 6, Padding = new Insets(10, 0), Horizontal = Align.Center, Vertical = Align.Center };
        icon.SpriteName = pageName;
        Add(icon);
        Add(new Label { Text = Localize(pageName), Style = Lettering.Medium with { Color = Ink.White }, SmallestSize = Lettering.Smallest });
        Add(padlock);
        Add(notice);
        Clicked.Add(open);
    }

    /// <summary>The page is on the screen.</summary>
    public bool IsOn
    {
        set => Look = value ? On : Off;
    }

    /// <summary>Null: the page is open.</summary>
    public string? WhyClosed
    {
        get;
        set
        {
            field = value;
            padlock.Active = icon.Grey = value is not null;
            icon.Opacity = value is null ? 1 : 0.5f;
        }
    }

    public Element? Explain() => WhyClosed is null ? null : HintBubble.Text(WhyClosed);

    public PageNews? News
    {
        set
        {
            notice.Active = value is not null;
            notice.Count = value?.Count ?? 0;
        }
    }
}
