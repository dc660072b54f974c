using Quendrix.Model.Rewards;
using Quendrix.Model.Wire;
using Quendrix.Server.Alliance.Playoffs;
using Quendrix.Server.Finance;

namespace Quendrix.Server.Alliance;

/// <summary>Pays what the alliance league has brought a member. Each reward is there once.</summary>
public sealed class LeagueRewardActions : AllianceFeature
{
    public ServerReply ClaimAllianceLeagueReward(Guid allianceID)
    {
        var reward = Enter(allianceID).Member[ClubId].TournamentReward;
        AllianceRule.Refuse(!reward.HasRewardToClaim, "error_reward_claimed");
        Purse.Receive(Income.Alliance, reward.Goods);
        reward.ClearRewardToClaim();
        return new ServerReply();
    }

    public ServerReply ClaimOrangeTrophy(Guid allianceID) => PayCaps(Prizes.TakeOrangeCaps(Enter(allianceID).Member[ClubId]));

    public ServerReply ClaimPurpleTrophy(Guid allianceID) => PayCaps(Prizes.TakePurpleCaps(Enter(allianceID).Member[ClubId]));

    private ServerReply PayCaps(Goods goods)
    {
        AllianceRule.Refuse(goods == default, "error_reward_claimed");
        CheckSeasonRunning();
        Purse.Receive(Income.Alliance, goods);
        return new ServerReply();
    }
}
