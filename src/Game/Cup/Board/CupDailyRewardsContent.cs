using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Routines;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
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

    /// <summary>How many stops already passed stay in sight when there is no next reward.</summary>
    private const int StopsBehind = 3;

    private readonly WeeklyCupTask weeklyTask = new();
    private readonly CupFieldManage fields = new();
    private readonly Label nextText = new() { Style = Lettering.Note, SmallestSize = Lettering.Smallest };
    private readonly RewardRow nextReward = new(spacing: 18) { Style = Lettering.Strong };
    private readonly VideoButton adsGetX2Button;
    private readonly TextButton claimButton;

    /// <summary>Null also when all of the day's rewards are claimed.</summary>
    private DailyCupReward? shown;

    /// <summary>Wins of the day; null before the first look.</summary>
    private int? shownWins;

    /// <summary>Stops on the path: where the emblem stands, where the stretch to the next reward begins, and where that waits.</summary>
    private int iCurrentNode, rewardCycleStartNodeIndex, rewardCycleEndNodeIndex;

    public CupDailyRewardsContent()
    {
        Accent = ColorUtil.GetCompetitiveColor(CompetitiveType.Cup);
        Body = [fields];
        Foot =
        [
            new Column(2) { Children = [nextText, nextReward] }, new Gap(),
            adsGetX2Button = new VideoButton(Localize("getx", 2), Placement, OnGetX2ButtonClicked),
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
        // Whatever else the win has brought comes after it has been seen here.
        if (Club.CupDailyWin > shownWins) UIManager.inst!.SetSpeaking(this, isOn: true);
    }

    /// <summary>Once nothing else is on the screen. Who has left the page sees them when he comes back.</summary>
    public void OnCupLiveMatchFinish()
    {
        if (IsShown) Run(ShowWinsSoon());
    }

    private IEnumerator<Wait> ShowWinsSoon()
    {
        yield return Wait.While(static () => UIManager.inst!.HasActivePopup);
        ShowWinsNow();
    }

    /// <summary>After a win the emblem walks there. Whatever else has changed is simply shown.</summary>
    private void ShowWinsNow()
    {
        var reward = GetCurrentDailyReward;
        var steps = reward is null ? Club.CupDailyWin - shownWins : rewardCycleStartNodeIndex + reward.CurrentWin - iCurrentNode;
        if (steps != 1 || reward?.id != shown?.id)
        {
            ShowAtOnce();
            return;
        }
        (shown, shownWins, iCurrentNode) = (reward, Club.CupDailyWin, iCurrentNode + 1);
        ShowNodes();
        fields.MoveEmblem(iCurrentNode, Arrive);
    }

    private void Arrive()
    {
        UIManager.inst!.SetSpeaking(this, isOn: false);
        ShowFoot();
        if (shown is null) StartNextCycle();
    }

    protected override void OnShown()
    {
        base.OnShown();
        if (TutorialManager.Instance.IsTutorialCompleted) weeklyTask.Fetch();
        if (shownWins is null) ShowAtOnce();
    }

    protected override void OnHidden()
    {
        UIManager.inst?.SetSpeaking(this, isOn: false);
        base.OnHidden();
    }

    /// <summary>The emblem keeps its stop, and the stretch is laid around it.</summary>
    private void ShowAtOnce()
    {
        UIManager.inst!.SetSpeaking(this, isOn: false);
        LayStretch();
        fields.SetFieldPos(rewardCycleStartNodeIndex, iCurrentNode, rewardCycleEndNodeIndex);
    }

    /// <summary>The next reward closes it. After the last one the path lies open.</summary>
    private void LayStretch()
    {
        (shown, shownWins) = (GetCurrentDailyReward, Club.CupDailyWin);
        rewardCycleStartNodeIndex = iCurrentNode - (shown?.CurrentWin ?? Math.Min(Club.CupDailyWin, StopsBehind));
        rewardCycleEndNodeIndex = rewardCycleStartNodeIndex + (shown?.WinsNeeded ?? CupFieldManage.MostNodes);
        ShowNodes();
        ShowFoot();
    }

    private void ShowNodes() =>
        fields.ShowNodes(rewardCycleStartNodeIndex, rewardCycleEndNodeIndex, shown, node => node + Club.CupDailyWin - iCurrentNode);

    private void ShowFoot()
    {
        Title = Localize("cup_your_win", Club.CupDailyWin);
        fields.Wins = Club.CupDailyWin;
        nextReward.Active = shown is not null;
        if (shown is not { } reward)
        {
            nextText.Text = Localize("cup_daily_done");
            claimButton.Active = adsGetX2Button.Active = false;
            return;
        }
        var left = reward.WinsNeeded - reward.CurrentWin;
        nextText.Text = left == 0 ? Localize("cup_daily_ready") : Localize(left == 1 ? "cup_daily_next_1" : "cup_daily_next", left);
        claimButton.Active = adsGetX2Button.Active = left == 0;
        nextReward.Goods = reward.Goods;
    }

    private void OnGetX2ButtonClicked() =>
        VideoAdsManager.Instance.ShowVideoAds(Placement, () => OnClaimReward(isWatchAds: true));

    private void OnClaimReward(bool isWatchAds)
    {
        var (reward, times) = (GetCurrentDailyReward!, isWatchAds ? 2 : 1);
        NetworkController.Instance.ClaimCupDailyReward(reward.id, isWatchAds).WithLoader().Then(reply =>
        {
            Club.DailyCupRewardData = reply.DailyCupRewardData;
            FeedChanged?.Invoke(reply.Feed);
            weeklyTask.CountClaim();
            Report(reward, times, isWatchAds);
            UIManager.inst!.RewardCounters?.StartUpdatingItemsAmount();
            claimButton.Active = adsGetX2Button.Active = false;
            if (reward.RewardType == CupRewardType.BigDailyReward)
                UIManager.inst.Show(new CupDailyRewardPopup(reward, isWatchAds, StartNextCycle));
            else Run(ClaimSmallDailyReward(reward, times));
        });
    }

    /// <summary>One kind after the other rises from the emblem, then all fly to the top bar.</summary>
    private IEnumerator<Wait> ClaimSmallDailyReward(DailyCupReward reward, int times)
    {
        SoundManager.Instance.Play("congrat");
        var goods = reward.Goods * times;
        yield return Wait.For(Run(CupRewardPop.Play(fields.Emblem, goods)));
        UIManager.inst!.SetFlyObjects(fields.Emblem, goods);
        StartNextCycle();
    }

    private void StartNextCycle()
    {
        LayStretch();
        fields.MoveToPoint(rewardCycleStartNodeIndex, rewardCycleEndNodeIndex);
    }

    private static void Report(DailyCupReward reward, int times, bool isWatchAds)
    {
        AnalyticManager.Instance.Report(AnalyticEventID.Claim_Daily_Rewards, ("winCount", reward.CurrentWin),
            ("isBig", reward.RewardType == CupRewardType.BigDailyReward),
            ("healthPackGain", reward.HealthCards * times), ("restPackGain", reward.EnergyCards * times),
            ("mBoosterGain", reward.MoraleCards * times), ("cashGain", reward.Cash * times), ("gbarGain", reward.Tokens * times));
        if (isWatchAds) VideoAdsManager.Report(AnalyticEventID.Ads_Cup_Reward_Boost_x2);
    }
}
