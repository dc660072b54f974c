using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Rewards;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Rewards;
using Quendrix.Model.Alliance;
using Quendrix.Model.Rewards;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Alliance;

/// <summary>
/// What the alliance league has brought the manager: the reward for its place, then orange and purple hats. One after the other,
/// each once.
/// </summary>
partial class AllianceManager
{
    private bool isClaiming;

    private void CheckingAndClaimingAllianceLeagueReward()
    {
        if (isClaiming || Own is not { } own || FindReward(own) is not { } reward) return;
        isClaiming = true;
        Run(ClaimWhenFree(reward));
    }

    /// <summary>Null when nothing waits.</summary>
    private LeagueReward? FindReward(AllianceMemberData own)
    {
        var (alliance, tokens) = (AllianceData!.ID, DataManager.Instance.AllianceRewardSettings.trophyRewardConfig);
        if (own.TournamentReward.HasRewardToClaim)
        {
            var (place, goods) = ((int)AllianceData.CurrentTrophy, own.TournamentReward.Goods);
            return new(() => MakePopup(place, goods),
                () => Server.ClaimAllianceLeagueReward(alliance), own.TournamentReward.ClearRewardToClaim);
        }
        if (own.OrangeTrophyRewardRecieved is > 0 and var orange)
        {
            return new(() => GrantingRewardPopup.ForCaps(isOrange: true, orange, new Goods { Tokens = orange * tokens.GoldBarPerOrangeTrophy }),
                () => Server.ClaimOrangeTrophy(alliance), () => own.OrangeTrophyRewardRecieved = 0);
        }
        if (own.PurpleTrophyRewardRecieved is > 0 and var purple)
        {
            return new(() => GrantingRewardPopup.ForCaps(isOrange: false, purple, new Goods { Tokens = purple * tokens.GoldBarPerPurpleTrophy }),
                () => Server.ClaimPurpleTrophy(alliance), () => own.PurpleTrophyRewardRecieved = 0);
        }
        return null;
    }

    /// <param name="place">0 when the league that it is for is forgotten already.</param>
    private static RewardPopup MakePopup(int place, Goods goods) =>
        place > 0 ? GrantingRewardPopup.ForLeague(place, goods) : new RewardItemPopup(goods, Localize("al_league_place_0"));

    /// <summary>A manager who leaves the page meanwhile gets it when he comes back.</summary>
    private IEnumerator<Wait> ClaimWhenFree(LeagueReward reward)
    {
        yield return Wait.Until(static () => AlliancePage.Instance is not { IsShown: true } || UIManager.inst!.IsGoodMoment(Page.Alliance));
        if (AlliancePage.Instance is not { IsShown: true })
        {
            isClaiming = false;
            yield break;
        }
        reward.Claim().Otherwise(_ => isClaiming = false).Then(_ =>
        {
            reward.Clear();
            TakeRewards(HasAssignmentReward, HasSponsorReward);
            var popup = reward.MakePopup();
            popup.Closed = ClaimNext;
            UIManager.inst!.Interrupt(popup);
        });
    }

    private void ClaimNext()
    {
        isClaiming = false;
        CheckingAndClaimingAllianceLeagueReward();
    }

    /// <param name="Clear">Forgets it here too.</param>
    private sealed record LeagueReward(Func<RewardPopup> MakePopup, Func<ServerCall<ServerReply>> Claim, Action Clear);
}
