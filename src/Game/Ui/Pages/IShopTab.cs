using Quendrix.Engine.Layout;

namespace Quendrix.Game.Ui.Pages;

/// <summary>A tab of the club's shop. Found by itself.</summary>
public interface IShopTab
{
    /// <summary>The key of its text, and of the sub-page that opens it: <c>OpenPage(Page.ClubShop, "jerseys")</c>.</summary>
    string Name { get; }

    /// <summary>From left to right: deals 0, jerseys 1, emblems 2, alliance 3.</summary>
    int Order { get; }

    /// <summary>False while it has nothing for this club.</summary>
    bool IsOpen => true;

    /// <summary>Called when the tab is first looked at.</summary>
    Element Create();
}
