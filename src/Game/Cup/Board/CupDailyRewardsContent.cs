using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Routines;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Cup.Prizes;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Rewards;
using Quendrix.Game.Ui.Style;
using Quendrix.Game.Videos;
using Quendrix.Model.Account;
using Quendrix.Model.Cup;

namespace Quendrix.Game.Cup.Board;

/// <summary>Each cup match that is won today brings the club a step nearer to the next reward.</summary>
internal sealed class CupDailyRewardsContent : Card, IEachFrame
{
    private const string Placement = "CupReward_Boost";

    private readonly WeeklyCupTask weeklyTask = new();
    private readonly CupFieldManage fields = new();
    private readonly Label nextText = new() { Style = Lettering.Body, SmallestSize = Lettering.Smallest };
    private readonly Row nextReward = new(20);
    private readonly TextButton adsGetX2Button;
    private readonly TextButton claimButton;
    private DailyCupReward? shown;

    /// <summary>Stops on the path: where the emblem stands, where the stretch to the next reward begins, and where that waits.</summary>
    private int iCurrentNode, rewardCycleStartNodeIndex, rewardCycleEndNodeIndex;

    public CupDailyRewardsContent()
    {
        Title = Localize("cup_daily_title");
        Accent = ColorUtil.GetCompetitiveColor(CompetitiveType.Cup);
        Body = [fields];
        Foot =
        [
            nextText, nextReward, new Gap(),
            adsGetX2Button = new TextButton(Localize("getx", 2), OnGetX2ButtonClicked) { Icon = "video", Weight = ButtonWeight.Outlined },
            claimButton = new TextButton(Localize("claim"), () => OnClaimReward(isWatchAds: false)) { Weight = ButtonWeight.Gold },
            new IconButton("info", static () => UIManager.inst!.Show(new MessagePopup(Localize("cup_daily_title"), Localize("cup_daily_info"))))
            {
                Weight = ButtonWeight.Outlined,
            },
        ];
    }

    /// <summary>Told what is new about the clubs that win rewards.</summary>
    public Action<List<CupFeedEntry>>? FeedChanged { get; init; }

    private static ClubData Club => UserManager.Instance.ClubData!;

    private static DailyCupReward? GetCurrentDailyReward => Club.DailyCupRewardData.FirstOrDefault();

    public void EachFrame(float seconds)
    {
        var now = DataManager.Instance.ServerTime;
        var left = now.Date.AddDays(1) - now;
        Note = Localize("cup_daily_reward_reset_time", TimeFormat.ToShowTime(left));
    }

    /// <summary>Once nothing else is on the screen.</summary>
    public void OnCupLiveMatchFinish() => Run(ShowWinsSoon());

    private IEnumerator<Wait> ShowWinsSoon()
    {
        yield return Wait.While(static () => UIManager.inst!.HasActivePopup);
        ShowWinsNow();
    }

    /// <summary>After a win the emblem walks there. Whatever else has changed is simply shown.</summary>
    private void ShowWinsNow()
    {
        if (GetCurrentDailyReward is not { } reward)
        {
            ShowDone();
            return;
        }
        var isWin = shown?.id == reward.id && rewardCycleStartNodeIndex + reward.CurrentWin == iCurrentNode + 1;
        if (!isWin)
        {
            Redraw(reward);
            return;
        }
        (shown, iCurrentNode) = (reward, iCurrentNode + 1);
        ShowNodes(reward);
        fields.MoveEmblem(iCurrentNode, () => ShowFoot(reward));
    }

    protected override void OnShown()
    {
        base.OnShown();
        weeklyTask.Fetch();
        if (GetCurrentDailyReward is not { } reward) ShowDone();
        else if (shown is null) Redraw(reward);
    }

    /// <summary>The emblem keeps its stop, and the stretch is laid around it.</summary>
    private void Redraw(DailyCupReward reward)
    {
        shown = reward;
        iCurrentNode = Math.Max(iCurrentNode, reward.CurrentWin);
        rewardCycleStartNodeIndex = iCurrentNode - reward.CurrentWin;
        rewardCycleEndNodeIndex = rewardCycleStartNodeIndex + reward.WinsNeeded;
        ShowNodes(reward);
        fields.SetFieldPos(rewardCycleStartNodeIndex, iCurrentNode, rewardCycleEndNodeIndex);
        ShowFoot(reward);
    }

    private void ShowNodes(DailyCupReward reward) =>
        fields.ShowNodes(rewardCycleStartNodeIndex, rewardCycleEndNodeIndex, reward, node => node + Club.CupDailyWin - iCurrentNode);

    private void ShowFoot(DailyCupReward reward)
    {
        var left = reward.WinsNeeded - reward.CurrentWin;
        nextText.Text = left == 0 ? Localize("cup_daily_ready") : Localize(left == 1 ? "cup_daily_next_1" : "cup_daily_next", left);
        claimButton.Active = left == 0;
        adsGetX2Button.Active = left == 0 && VideoAdsManager.Instance.IsPlacementAvailable(Placement);
        nextReward.DestroyChildren();
        nextReward.Add(new RewardRow { Rewards = CupReward.Of(reward) });
    }

    private void ShowDone()
    {
        nextText.Text = Localize("cup_daily_done");
        nextReward.DestroyChildren();
        claimButton.Active = adsGetX2Button.Active = false;
    }

    private void OnGetX2ButtonClicked() =>
        VideoAdsManager.Instance.ShowVideoAds(Placement, () => OnClaimReward(isWatchAds: true), VideoAdsManager.TellUnavailable);

    private void OnClaimReward(bool isWatchAds)
    {
        var reward = GetCurrentDailyReward!;
        NetworkController.Instance.ClaimCupDailyReward(reward.id, isWatchAds).WithLoader().Then(reply =>
        {
            Club.DailyCupRewardData = reply.DailyCupRewardData;
            FeedChanged?.Invoke(reply.Feed);
            weeklyTask.CountClaim();
            Report(reward, isWatchAds);
            UIManager.inst!.RewardCounters?.StartUpdatingItemsAmount();
            claimButton.Active = adsGetX2Button.Active = false;
            if (reward.RewardType == CupRewardType.BigDailyReward)
                UIManager.inst.Show(new CupDailyRewardPopup(reward, isWatchAds, StartNextCycle));
            else Run(ClaimSmallDailyReward(reward, times: isWatchAds ? 2 : 1));
        });
    }

    /// <summary>One kind after the other rises from the emblem, then all fly to the top bar.</summary>
    private IEnumerator<Wait> ClaimSmallDailyReward(DailyCupReward reward, int times)
    {
        SoundManager.Instance.Play("congrat");
        var goods = Model.Rewards.Goods.Sum(CupReward.Of(reward, times));
        yield return Wait.For(Run(CupRewardPop.Play(fields.Emblem, goods)));
        UIManager.inst!.SetFlyObjects(fields.Emblem, goods);
        StartNextCycle();
    }

    private void StartNextCycle()
    {
        shown = GetCurrentDailyReward;
        if (shown is not { } reward)
        {
            ShowDone();
            return;
        }
        (rewardCycleStartNodeIndex, rewardCycleEndNodeIndex) = (iCurrentNode, iCurrentNode + reward.WinsNeeded);
        ShowNodes(reward);
        fields.MoveToPoint(rewardCycleStartNodeIndex, rewardCycleEndNodeIndex);
        ShowFoot(reward);
    }

    private static void Report(DailyCupReward reward, bool isWatchAds)
    {
        AnalyticManager.Instance.Report(AnalyticEventID.Claim_Daily_Rewards, ("winCount", reward.CurrentWin),
            ("isBig", reward.RewardType == CupRewardType.BigDailyReward),
            ("healthPackGain", reward.HealthCards), ("restPackGain", reward.EnergyCards), ("mBoosterGain", reward.MoraleCards), ("cashGain", reward.Cash),
            ("gbarGain", reward.Tokens));
        if (isWatchAds) VideoAdsManager.Report(AnalyticEventID.Ads_Cup_Reward_Boost_x2);
    }
}
