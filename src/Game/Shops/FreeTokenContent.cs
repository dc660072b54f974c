using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Shops;

/// <summary>Leads to all that earns tokens.</summary>
internal sealed class FreeTokenContent : Column
{
    private static readonly string[] Ways = [Page.Manager, Page.Achievements, Page.ClubShop, Page.Cup, Page.League];

    private readonly TokenPackPopup popup;

    public FreeTokenContent(TokenPackPopup popup) : base(2, new Insets(0, 12))
    {
        this.popup = popup;
        foreach (var page in Ways.Where(BuiltPages.Has)) Add(MakeWay(page));
    }

    private Panel MakeWay(string page) => new()
    {
        Fill = Surface.Head, Height = 100, Flow = new RowFlow { Spacing = 24, Padding = new Insets(36, 0) },
        Children =
        [
            new Image { Width = 60, Height = 60, SpriteName = page },
            new Label { Text = Localize($"earn_tokens_{page}"), Style = Lettering.Medium, Wraps = true, Width = 0, Grow = 1 },
            new TextButton(Localize("earn_tokens_go"), () => Go(page)) { Name = page, Weight = ButtonWeight.Outlined },
        ],
    };

    /// <summary>
    /// What the player wanted to pay for has to wait, so its popups are closed too. If that is a design, he is asked before. News that nobody
    /// tells him again stay.
    /// </summary>
    private void Go(string page)
    {
        if (!popup.IsOpen) return;
        var popups = UIManager.inst!;
        var own = popups.Popups.LastOrDefault(static below => below is { HoldsWork: true, IsUnasked: false }) ?? popup;
        own.AskBefore(() =>
        {
            own.Deactivate();
            popups.DespawnAllPopup(sparesWork: true);
            IPageMenu.Current!.OpenPage(page);
        });
    }
}
