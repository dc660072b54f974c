using Quendrix.Model.Rewards;
using Quendrix.Model.Wire;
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

    public ServerReply ClaimOrangeTrophy(Guid allianceID)
    {
        var member = Enter(allianceID).Member[ClubId];
        PayHats(member.OrangeTrophyRewardRecieved, "OrangeTrophy");
        member.OrangeTrophyRewardRecieved = 0;
        return new ServerReply();
    }

    public ServerReply ClaimPurpleTrophy(Guid allianceID)
    {
        var member = Enter(allianceID).Member[ClubId];
        PayHats(member.PurpleTrophyRewardRecieved, "PurpleTrophy");
        member.PurpleTrophyRewardRecieved = 0;
        return new ServerReply();
    }

    private void PayHats(int hats, string kind)
    {
        AllianceRule.Refuse(hats < 1, "error_reward_claimed");
        CheckSeasonRunning();
        Purse.Receive(Income.Alliance, new Goods { Tokens = hats * Balance.AllianceRules.League.TournamentSpecialReward[kind] });
    }
}
