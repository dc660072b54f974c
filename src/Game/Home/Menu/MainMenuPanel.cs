using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Services;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;
using SkiaSharp;

namespace Quendrix.Game.Home.Menu;

/// <summary>The buttons of all pages and of the manual, and above them the way to a match that is being played.</summary>
internal sealed class MainMenuPanel : Panel, IKeyHandler
{
    public const float PanelWidth = 700;

    private const float Margin = 28;

    /// <summary>So wide, in heights, the edge is far from what the player looks at.</summary>
    private const float WideWindow = 2.11f;
    private const float RoomAtFarEdge = 80;

    private static readonly SKColor Ground = 0xFF08201A;
    private static readonly GridFlow Grid = new() { Cell = new(204, 138), Columns = 3, Spacing = 16, Horizontal = Align.Stretch };
    private static readonly GridFlow LowGrid = Grid with { Cell = new(204, 121) };

    private readonly MainMenu menu;
    private readonly TextButton liveButton;
    private readonly Element pageButtons = new();

    public MainMenuPanel(MainMenu menu)
    {
        this.menu = menu;
        Name = "MenuPanel";
        (Fill, Radius, Shadow) = (Ground, Corners.Right(28), Surface.PopupShadow);
        liveButton = Add(new TextButton(Localize(Page.Live), () => Choose(Page.Live)) { Name = Page.Live, Icon = "play", Height = 84 });
        Add(pageButtons);
        foreach (var page in PageRules.All.Where(static page => !page.IsHidden && !page.OpensInMatch))
            pageButtons.Add(new MainMenuButton(page.Key, () => Choose(page.Key)));
        pageButtons.Add(new MainMenuButton("manual", OpenManual));
    }

    /// <summary>Brings the buttons in line with what is open and what waits.</summary>
    public void Refresh()
    {
        liveButton.Active = menu.IsLiveButtonEnable;
        pageButtons.Flow = liveButton.Active ? LowGrid : Grid;
        foreach (var button in pageButtons.All<MainMenuButton>())
        {
            if (PageRules.Find(button.Name) is not { } rule) continue;
            var isOn = button.Name == menu.CurrentPage;
            button.IsOn = isOn;
            button.WhyClosed = isOn ? null : menu.WhyClosed(rule);
            button.News = menu.NewsOf(button.Name);
        }
    }

    /// <summary>Arrow keys lead from button to button, beginning at the page on the screen.</summary>
    public bool KeyPressed(KeyPress press)
    {
        var direction = ArrowKeys.DirectionOf(press.Key);
        if (direction == Vector2.Zero) return false;
        var buttons = All<Button>(includeHidden: false).ToList();
        var next = buttons.Find(button => button == Stage!.Keyboard.Focused) is { } focused
            ? ArrowKeys.Next(buttons, focused, direction)
            : buttons.Find(button => button.Name == menu.CurrentPage) ?? buttons[0];
        if (next is not null) Stage!.Keyboard.FocusByKeys(next);
        return true;
    }

    protected override void OnShown()
    {
        base.OnShown();
        var window = Stage!.CanvasSize;
        var left = window.X / window.Y >= WideWindow ? RoomAtFarEdge : Margin;
        Flow = new ColumnFlow { Spacing = 16, Padding = new Insets(left, Margin, Margin, Margin) };
        Refresh();
        menu.UpdateNotifications();
    }

    private void OpenManual()
    {
        if (Links.Has("help")) Links.Open("help");
        else UIManager.inst!.Show(new ManualPopup(menu.CurrentPage));
    }

    private void Choose(string page) => menu.OpenPage(page, MainMenu.OpenPageFrom.SideMenu);
}
