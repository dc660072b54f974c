using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Shops;

/// <summary>Shows the packages of tokens, which this version of the game can't sell, and how tokens are earned.</summary>
public sealed class TokenPackPopup : BasePopup
{
    private const int EarnTab = 2;

    private static readonly int[] Packages = [30, 80, 200, 500, 1031];

    private readonly TabPages pages;

    /// <param name="missing">What the manager needs more than he has: then he first sees where he gets it.</param>
    public TokenPackPopup(int missing = 0)
    {
        pages = new TabPages((Localize("buy_tokens"), CreateBuyTokenContent), (Localize("tag_official"), static () => new OfficialContent()),
            (Localize("free_tokens"), () => new FreeTokenContent(this)));
        Frame = new PopupFrame(Localize("tokens_title"), width: 1280) { Padding = default, Body = [pages] };
        isClickOverlayToclose = false;
        if (missing > 0) (Frame.Subtitle, pages.Tabs.Chosen) = (Localize("not_enough_tokens", missing), EarnTab);
    }

    private Column CreateBuyTokenContent() => new(28, new Insets(36, 32))
    {
        Children =
        [
            new Row(20, vertical: Align.Stretch) { Children = [.. Packages.Select(static (amount, i) => new TokenPackageDetail(amount, size: i + 1))] },
            new Remark(Localize("tokens_not_on_sale"), isGood: null),
            new Row(align: Align.Center) { Children = [new TextButton(Localize("tokens_see_how"), () => pages.Tabs.Chosen = EarnTab)] },
        ],
    };
}
