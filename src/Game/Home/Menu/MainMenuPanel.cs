using Quendrix.Engine.Drawing;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Game.Ui.Style;
using SkiaSharp;

namespace Quendrix.Game.Home.Menu;

/// <summary>
/// Slides in from the left over the page, with a button for each page. It follows the pointer when it is dragged, also out of the
/// screen's edge, and goes away when something beside it is pressed.
/// </summary>
internal sealed class MainMenuPanel : Element, IDragHandler
{
    private const float SlideSeconds = 0.3f;
    private const float PanelWidth = 700;
    private const float EdgeWidth = 20;
    private const float DarkestDim = 128;

    /// <summary>A drag over this share of the way is enough to open or close it.</summary>
    private const float EnoughToTurn = 0.2f;

    private static readonly SKColor Ground = 0xFF08201A;
    private static readonly GridFlow Grid = new() { Cell = new(204, 169), Columns = 3, Spacing = 16 };

    private readonly MainMenu menu;
    private readonly Dimmer dimmer;
    private readonly Panel panel;
    private readonly TextButton liveButton;
    private readonly Element pageButtons = new();
    private float openness;
    private float grabbedAt;

    public MainMenuPanel(MainMenu menu)
    {
        this.menu = menu;
        Place = Place.Inside(new Insets(0, 112, 0, 0));
        Add(new Element { Name = "MenuEdge", Place = Place.Left(EdgeWidth), CatchesPointer = true });
        dimmer = Add(new Dimmer(() => Turn(false)));
        liveButton = new TextButton(Localize(Page.Live), () => Choose(Page.Live)) { Name = Page.Live, Icon = "play", Height = 84 };
        foreach (var rule in PageRules.All.Where(static rule => !rule.IsHidden && !rule.OpensInMatch))
            pageButtons.Add(new MainMenuButton(rule.Key, () => Choose(rule.Key)));
        panel = Add(new Panel
        {
            Name = "MenuPanel", Place = Place.Left(PanelWidth), HoldsFocus = true,
            Fill = Ground, Radius = Corners.Right(28), Shadow = Surface.PopupShadow,
            Flow = new ColumnFlow { Spacing = 16, Padding = new Insets(28) },
            Children = [liveButton, pageButtons],
        });
        ShowAt(0);
    }

    public bool IsOpen { get; private set; }

    public bool IsDragging { get; private set; }

    /// <summary>It stays as it is, whoever wants to open or close it.</summary>
    public bool IsLocked { get; set; }

    public void Turn(bool open)
    {
        if (IsLocked) return;
        IsOpen = open;
        var from = openness;
        Animate(SlideSeconds, progress => ShowAt(float.Lerp(from, open ? 1 : 0, progress)), EaseType.easeOutCubic, property: nameof(Turn));
    }

    /// <summary>Brings the buttons in line with what is open and what waits.</summary>
    public void Refresh()
    {
        liveButton.Active = menu.IsLiveButtonEnable;
        pageButtons.Flow = liveButton.Active ? Grid with { Cell = new(204, 149) } : Grid;
        foreach (var button in pageButtons.All<MainMenuButton>())
        {
            var isOn = button.Name == menu.CurrentPage;
            button.IsOn = isOn;
            button.IsClosed = !isOn && !menu.IsPageButtonInteractable(button.Name);
            button.News = menu.NewsOf(button.Name);
        }
    }

    public void DragStarted(PointerEvent pointer)
    {
        if (IsLocked) return;
        StopTweens(nameof(Turn));
        IsDragging = true;
        grabbedAt = openness - pointer.WorldPosition.X / PanelWidth;
    }

    public void Dragged(PointerEvent pointer)
    {
        if (IsDragging) ShowAt(Math.Clamp(grabbedAt + pointer.WorldPosition.X / PanelWidth, 0, 1));
    }

    public void DragEnded(PointerEvent pointer)
    {
        if (!IsDragging) return;
        IsDragging = false;
        Turn(openness > (IsOpen ? 1 - EnoughToTurn : EnoughToTurn));
    }

    /// <summary>Unseen it costs nothing.</summary>
    private void ShowAt(float openness)
    {
        if (this.openness == 0 && openness > 0)
        {
            Refresh();
            menu.UpdateNotifications();
        }
        this.openness = openness;
        dimmer.Active = panel.Active = openness > 0;
        dimmer.Fill = SKColors.Black.WithAlpha((byte)(DarkestDim * openness));
        panel.Position = new(PanelWidth * (openness - 1), 0);
    }

    private void Choose(string page) => menu.OpenPage(page, openPageFrom: MainMenu.OpenPageFrom.SideMenu);

    /// <summary>Darkens the page behind the panel.</summary>
    private sealed class Dimmer : Panel, IClickHandler
    {
        private readonly Action clicked;

        public Dimmer(Action clicked)
        {
            this.clicked = clicked;
            Name = "MenuOverlay";
            Place = Place.Fill;
        }

        public void Clicked(PointerEvent pointer) => clicked();
    }
}
