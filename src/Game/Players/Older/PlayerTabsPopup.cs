using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Players;

namespace Quendrix.Game.Players.Older;

/// <summary>Two tabs that the player's card once had.</summary>
public sealed class PlayerTabsPopup : BasePopup
{
    public PlayerTabsPopup(PlayerData player) => Frame = new PopupFrame($"{player.FirstName} {player.LastName}", width: 1320, height: 800)
    {
        Padding = default,
        Body =
        [
            new TabPages((Localize("trainer"), () => new PlayerViewTrainerContent(player)),
                (Localize("offers"), () => new PlayerViewOffersContent(player, Opponents))),
        ],
    };

    private static IEnumerable<ClubInfoData> Opponents =>
        MatchDataManager.Instance.OwnMatches.Select(static match => match.OpponentOf(UserManager.Instance.ClubData!.ID)).DistinctBy(static club => club.ID);
}
