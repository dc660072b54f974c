using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Social.Fame;

/// <summary>Tells how famous the manager's club has become.</summary>
public sealed class ClubTierPopup : BasePopup
{
    public ClubTierPopup(TierChangeType change)
    {
        var (club, fame) = (UserManager.Instance.ClubData!, UserManager.Instance.SquadData.ClubFame);
        var badge = new ClubFameBadge(190);
        badge.SetClubFameBadge(fame, club.WorldRanking);
        Frame = new PopupFrame(Localize(TitleOf(change)))
        {
            Body =
            [
                new Row(align: Align.Center) { Children = [badge] },
                new Label
                {
                    Text = Localize(TextOf(change), club.Name, Localize($"club_tier_{ClubFameBadge.TierOf(fame)}"), TextFormat.PlainPosition((int)club.WorldRanking)),
                    Style = Lettering.Body, Wraps = true, TextAlign = Align.Center,
                },
            ],
            Foot = [new TextButton(Localize("rankings"), OpenRankings) { Weight = ButtonWeight.Outlined }, new Gap(), new TextButton(Localize("ok"), Dismiss)],
        };
    }

    private static string TitleOf(TierChangeType change) => change switch
    {
        TierChangeType.TierInfo => "club_tier_information",
        TierChangeType.StayWorldRank100 => "good_work",
        TierChangeType.DropWorldRank100 => "world_ranking",
        _ => "congratulations",
    };

    private static string TextOf(TierChangeType change) => change switch
    {
        TierChangeType.TierInfo => "club_tier_currently",
        TierChangeType.TierUp => "club_tier_ranked_up",
        TierChangeType.DropWorldRank100 => "worldrank_dropped",
        _ => "worldrank_calibrate",
    };

    private void OpenRankings()
    {
        Dismiss();
        IPageMenu.Current!.OpenPage(Page.Rankings);
    }
}
