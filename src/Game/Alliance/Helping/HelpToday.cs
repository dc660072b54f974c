using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Alliance.Shop;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Scrolling;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Alliance.Helping;

/// <summary>
/// What the manager can do for the others today, the most welcome first. Where there isn't room for all, the cards scroll.
/// </summary>
internal sealed class HelpToday : Panel, IShowsModel, IEachFrame
{
    private const float Spacing = 14;
    private const float LeastWidth = 288;

    /// <summary>The first card has more to tell.</summary>
    private const float FirstShare = 1.45f;

    private readonly IAllianceHelp[] all = [.. Implementations<IAllianceHelp>.MakeAll().OrderBy(static help => help.Order)];
    private readonly Row cards = new(Spacing, vertical: Align.Stretch) { Height = 166 };
    private readonly Amount favour = new(UIManager.IconType.Favour) { Style = Lettering.Strong with { Color = Ink.White } };
    private readonly ScrollView view;
    private float width;

    public HelpToday()
    {
        Height = 266;
        Fill = Surface.Banner;
        Radius = 24;
        Shadow = Surface.CardShadow;
        Flow = new ColumnFlow { Spacing = 10, Padding = new Insets(24, 14, 24, 0) };
        Children =
        [
            new Row(16)
            {
                Height = 48,
                Children =
                [
                    new Label { Text = Localize("al_help_today"), Style = Lettering.Heading with { Color = Ink.White }, Width = 0, Grow = 1 },
                    new Label { Text = Localize("al_your_favour"), Style = Lettering.Note with { Color = Ink.Mint } }, favour,
                    new TextButton(Localize("al_shop"), OpenShop) { Weight = ButtonWeight.Glass, Height = 48 },
                ],
            },
            view = new ArrowStrip { Height = 166, Content = cards },
        ];
    }

    public void EachFrame(float seconds)
    {
        if (width != view.ActualSize.X) LayOut();
    }

    public void ShowModel()
    {
        favour.Text = $"{UserManager.Instance.AllianceCompactInfo.TotalFavor}";
        cards.DestroyChildren();
        foreach (var card in all.Select(static help => help.Find(AllianceManager.Instance)).OfType<HelpCard>()) cards.Add(card);
        LayOut();
    }

    private static void OpenShop() =>
        WayBack.OpenPage(Page.ClubShop, AllianceShopTab.Key, Localize("back_to_alliance"), IPageMenu.Current!.BackToPreviousPage);

    private void LayOut()
    {
        width = view.ActualSize.X;
        var shown = cards.All<HelpCard>().ToList();
        var share = Math.Max(LeastWidth, (width - Spacing * (shown.Count - 1)) / (shown.Count - 1 + FirstShare));
        foreach (var (i, card) in shown.Index())
        {
            card.IsFirst = i == 0;
            card.Width = i == 0 ? share * FirstShare : share;
        }
    }
}
