using Quendrix.Engine.Nodes;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Cup.Play;

/// <summary>Leads from the squad page back to the cups, for a manager who went there to replace somebody.</summary>
internal sealed class BackToCup : Node, IEachFrame
{
    private BackToCup() => Add(new BarLine(Localize("back_to_cup")) { Back = static () => IPageMenu.Current!.OpenPage(Page.Cup) });

    public static void OpenSquad()
    {
        IPageMenu.Current!.OpenPage(Page.Squad);
        UIManager.inst!.Add(new BackToCup());
    }

    public void EachFrame(float seconds)
    {
        if (IPageMenu.Current?.LastSelectedPage != Page.Squad) Destroy();
    }
}
