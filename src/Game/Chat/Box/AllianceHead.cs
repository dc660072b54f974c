using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Chat.Box;

/// <summary>The alliance's name above its talk, the favour that giving has earned, and the way to where it is spent.</summary>
internal sealed class AllianceHead : Panel, IShowsModel, IOneOfAKind
{
    private readonly AllianceShield shield = new(56);
    private readonly Label name = new() { Style = Lettering.Strong, Width = 0, Grow = 1, SmallestSize = Lettering.Smallest };
    private readonly Amount favour = new(UIManager.IconType.Favour);

    public AllianceHead()
    {
        (Fill, Height) = (Surface.Head, 84);
        Flow = new RowFlow { Spacing = 16, Padding = new Insets(24, 0) };
        Children = [shield, name, favour, new TextButton(Localize("al_shop"), OpenShop) { Icon = "shop", Height = 56, Weight = ButtonWeight.Outlined }];
    }

    /// <summary>Where earned favour flies to.</summary>
    public Element Favour => favour;

    public void ShowModel()
    {
        Active = UserManager.Instance.ClubData!.JoinedAlliance;
        var alliance = UserManager.Instance.AllianceCompactInfo;
        (shield.AllianceName, name.Text, favour.Number) = (alliance.AllianceName, alliance.AllianceName ?? "", alliance.TotalFavor);
    }

    private void OpenShop()
    {
        Nearest<ChatContentUI>()!.Close();
        var menu = IPageMenu.Current!;
        if (menu.CurrentPage == Page.ClubShop) menu.OpenPage(Page.ClubShop, "alliance_shop");
        else WayBack.OpenPage(Page.ClubShop, "alliance_shop", Localize("back"), menu.BackToPreviousPage);
    }
}
