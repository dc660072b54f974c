using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club.Cabinet;
using Quendrix.Game.Club.Items;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Club;

namespace Quendrix.Game.Social.Fame;

/// <summary>Tells how famous the manager's club has become.</summary>
public sealed class ClubTierPopup : BasePopup
{
    public ClubTierPopup(TierChangeType change)
    {
        var (club, fame) = (UserManager.Instance.ClubData!, UserManager.Instance.SquadData.ClubFame);
        var badge = new ClubFameBadge(190);
        badge.SetClubFameBadge(fame, club.WorldRanking);
        List<ClubItemData> gifts = change switch
        {
            TierChangeType.TierUp => [.. Waiting],
            TierChangeType.WorldRankUp100Entry => [.. Waiting.Where(static gift => OfHundred.Any(item => item.ID == gift.ID))],
            TierChangeType.DropWorldRank100 => [.. OfHundred],
            _ => [],
        };
        var isLost = change == TierChangeType.DropWorldRank100;
        Frame = new PopupFrame(Localize(TitleOf(change)))
        {
            Body =
            [
                new Row(align: Align.Center) { Children = [badge] },
                new Label
                {
                    Text = Localize(TextOf(change, ClubFameBadge.IsTop100(club.WorldRanking)), club.Name,
                        Localize($"club_tier_{ClubFameBadge.TierOf(fame)}"), TextFormat.PlainPosition((int)club.WorldRanking)),
                    Style = Lettering.Body, Wraps = true, TextAlign = Align.Center,
                },
                .. Show(gifts, isLost),
            ],
            Foot =
            [
                gifts.Count > 0 && !isLost ? LinkTo(Page.Club, "open_gift") : LinkTo(Page.Rankings, "rankings", change),
                new Gap(), new TextButton(Localize("ok"), Dismiss),
            ],
        };
    }

    /// <summary>They may have been opened on another device.</summary>
    private static IEnumerable<ClubItemData> Waiting => GiftBox.All.Select(static gift => gift.Item);

    private static ClubItemData[] OfHundred => [IdentityCatalogue.JerseyOfHundred, IdentityCatalogue.EmblemOfHundred];

    private static string TitleOf(TierChangeType change) => change switch
    {
        TierChangeType.TierInfo => "club_tier_information",
        TierChangeType.StayWorldRank100 => "good_work",
        TierChangeType.DropWorldRank100 => "let_try_harder",
        _ => "congratulations",
    };

    /// <summary>Whoever is among the best hundred of the world reads his place too.</summary>
    private static string TextOf(TierChangeType change, bool isTop100) => change switch
    {
        TierChangeType.TierInfo => isTop100 ? "club_tier_currently_new_place" : "club_tier_currently",
        TierChangeType.TierUp => isTop100 ? "club_tier_ranked_up_new_place" : "club_tier_ranked_up",
        TierChangeType.DropWorldRank100 => "lose_top_100",
        _ => "worldrank_calibrate",
    };

    /// <summary>Fame has brought them, and they wait to be opened; or they are gone with it.</summary>
    private static IEnumerable<Element> Show(List<ClubItemData> gifts, bool isLost) => gifts.Count == 0 ? [] :
    [
        new Row(24, align: Align.Center)
        {
            Children = [.. gifts.Select(gift => new Image { Sprite = Collection.Of(gift).GetImage(gift), Width = 120, Height = 120, Grey = isLost })],
        },
        new Label { Text = Localize(isLost ? "you_lose_gift" : "you_got_new_gift"), Style = Lettering.Strong, Wraps = true, TextAlign = Align.Center },
    ];

    private TextButton LinkTo(string page, string text, object? subject = null) => new(Localize(text), () =>
    {
        Dismiss();
        IPageMenu.Current!.OpenPage(page, subject: subject);
    })
    {
        Weight = ButtonWeight.Outlined,
    };
}
