using Quendrix.Engine.Routines;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Rewards;
using Quendrix.Model.Alliance;
using Quendrix.Model.Rewards;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Alliance;

/// <summary>What the alliance league has brought the manager: the reward for its place, then orange and purple hats. One after the other, each once.</summary>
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
            return new(Localize($"al_league_place_{(int)AllianceData.CurrentTrophy}"), own.TournamentReward.Goods,
                () => Server.ClaimAllianceLeagueReward(alliance), own.TournamentReward.ClearRewardToClaim);
        }
        if (own.OrangeTrophyRewardRecieved is > 0 and var orange)
        {
            return new(Localize("al_orange_hats", orange), new Goods { Tokens = orange * tokens.GoldBarPerOrangeTrophy },
                () => Server.ClaimOrangeTrophy(alliance), () => own.OrangeTrophyRewardRecieved = 0);
        }
        if (own.PurpleTrophyRewardRecieved is > 0 and var purple)
        {
            return new(Localize("al_purple_hats", purple), new Goods { Tokens = purple * tokens.GoldBarPerPurpleTrophy },
                () => Server.ClaimPurpleTrophy(alliance), () => own.PurpleTrophyRewardRecieved = 0);
        }
        return null;
    }

    /// <summary>Who leaves the page meanwhile gets it when he comes back.</summary>
    private IEnumerator<Wait> ClaimWhenFree(LeagueReward reward)
    {
        yield return Wait.Until(static () => AlliancePage.Instance is not { IsShown: true } || UIManager.inst!.IsSafeToSpawnExternalPopup);
        if (AlliancePage.Instance is not { IsShown: true })
        {
            isClaiming = false;
            yield break;
        }
        reward.Claim().Otherwise(_ => isClaiming = false).Then(_ =>
        {
            reward.Clear();
            UIManager.inst!.Show(new RewardItemPopup(reward.Goods, reward.Title) { Closed = ClaimNext });
        });
    }

    private void ClaimNext()
    {
        isClaiming = false;
        CheckingAndClaimingAllianceLeagueReward();
    }

    /// <param name="Clear">Forgets it here too.</param>
    private sealed record LeagueReward(string Title, Goods Goods, Func<ServerCall<ServerReply>> Claim, Action Clear);
}
