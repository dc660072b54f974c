using Quendrix.Engine;
using Quendrix.Engine.Layout;
using Quendrix.Game.Home.Menu;

namespace Quendrix.Game.Home.TopBar;

/// <summary>The bar above every page of the main scene, through which the rest of the game reaches the menu and the club's counters.</summary>
public sealed partial class TopMenu : Element
{
    private static TopMenu? current;

    public TopMenu(MainMenu menu)
    {
        Place = Place.Top(112);
        Menu = menu;
    }

    /// <summary>The main scene's; null in other scenes.</summary>
    public static TopMenu? Instance => current is { IsDestroyed: false } present && present.Stage == Stage.Current ? present : null;

    public MainMenu Menu { get; }

    /// <summary>Writes what the club has into the counters at once.</summary>
    public void UpdateItemsAmount()
    {
    }

    /// <summary>Counts the last seconds before a match down over all pages, then closes all popups.</summary>
    public void ShowCountdownToLiveMatchOverlay(float seconds)
    {
    }

    protected override void OnCreated() => current = this;
}
