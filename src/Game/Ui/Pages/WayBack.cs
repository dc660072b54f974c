using Quendrix.Engine.Nodes;

namespace Quendrix.Game.Ui.Pages;

/// <summary>Leads from a page back to where the manager came from. It goes when he leaves that page.</summary>
public sealed class WayBack : Node, IEachFrame
{
    private readonly string page;

    private WayBack(string page, string text, Action back)
    {
        this.page = page;
        Add(new BarLine(text) { Back = back });
    }

    /// <summary>Opens a page for a moment: a button in the top bar leads back.</summary>
    /// <param name="text">Says where to.</param>
    public static void OpenPage(string page, string? subPage, string text, Action back)
    {
        IPageMenu.Current!.OpenPage(page, subPage);
        UIManager.inst!.Add(new WayBack(page, text, back));
    }

    public void EachFrame(float seconds)
    {
        if (IPageMenu.Current?.LastSelectedPage != page) Destroy();
    }
}
