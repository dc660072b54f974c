using Quendrix.Engine;
using Quendrix.Engine.Routines;
using Quendrix.Engine.Text;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Net;
using Quendrix.Game.Reports.Popup;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Model.Account;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Live;

/// <summary>Plays a match ball by ball: the one that the club plays now, or the one that the page was opened with.</summary>
[Page(Page.Live)]
public sealed partial class LivePage : BaseContentCanvas
{
    private const float SecondsToThink = 2;

    private MatchToWatch? match;

    public LivePage() => LayOut();

    /// <summary>The player sees the match to its end and reads the result, also when it has ended while his machine slept.</summary>
    public override bool HoldsWork => true;

    public override void ShowSubject(object subject)
    {
        if (subject is not MatchToWatch given) return;
        StopRoutines();
        Run(Watch(given));
    }

    protected override void OnShown()
    {
        base.OnShown();
        SoundManager.Instance.Stop("bgm");
        SoundManager.Instance.Play("bgm_live");
        Stage!.Services.Desktop.StaysAwake = true;
        Run(Join());
    }

    protected override void OnHidden()
    {
        var left = match?.Left;
        match = null;
        tabs.SetSilently(0);
        HidePopups();
        ShowMoney(isMatchOpen: false);
        field.Stop();
        Stage!.Services.Desktop.StaysAwake = false;
        if (SoundManager.HasInstance)
        {
            SoundManager.Instance.Stop("bgm_live");
            SoundManager.Instance.Play("bgm");
        }
        base.OnHidden();
        if (UIManager.inst is not null) left?.Invoke();
    }

    private static void ShowMoney(bool isMatchOpen)
    {
        if (UIManager.inst?.RewardCounters is { } counters) counters.IsMatchOpen = isMatchOpen;
    }

    /// <summary>Whoever opened the page for a certain match says so before the next frame.</summary>
    private IEnumerator<Wait> Join()
    {
        ShowLoading();
        yield return Wait.Frame;
        var (now, isAnswered) = (MatchDataManager.Instance.LiveMatch, false);
        if (now.ID != Guid.Empty)
        {
            NetworkController.Instance.GetMatchRecord(now.ID).Quietly()
                .Then(reply => match = new MatchToWatch(now, reply) { IsLive = true })
                .Always(() => isAnswered = true);
            yield return Wait.Until(() => isAnswered);
        }
        if (match is { Match.Balls: var balls } && balls.Any()) Run(Watch(match));
        else GiveUp(now);
    }

    /// <summary>Without its record nobody can watch the match, and it keeps nobody from anything else.</summary>
    private void GiveUp(MatchData missed)
    {
        Log.Warning("LivePage: there is no match to show.");
        MatchDataManager.Instance.LeaveLiveMatch();
        // At the last moment a club can still leave its alliance: nobody has to know.
        if (missed.LeagueType != CompetitiveType.AllianceLeague) UIManager.inst!.Show(new MessagePopup(Localize("live"), Localize("live_unavailable")));
        IPageMenu.Current!.OpenPage(Page.Home);
    }

    private IEnumerator<Wait> Watch(MatchToWatch given)
    {
        match = given;
        // However the balls go, there is a way on from here.
        yield return Wait.For(Run(Play(given)));
        yield return Wait.For(Run(WaitForWriter()));
        End(given);
    }

    /// <summary>A popup with the result would take the next letters of somebody who is writing.</summary>
    private IEnumerator<Wait> WaitForWriter()
    {
        while (Stage!.Keyboard.TextTarget is InputField { Text: var text } field)
        {
            yield return Wait.Seconds(SecondsToThink);
            if (field.Text == text) break;
        }
    }

    private void End(MatchToWatch seen)
    {
        match = null;
        HidePopups();
        LiveBoxOFF();
        ShowMoney(isMatchOpen: false);
        formationButton.Active = skipButton.Active = false;
        if (seen.Ended is { } ended)
        {
            ended();
            StayForNext();
            return;
        }
        if (seen.IsLive)
        {
            // Matches for the alliance bring the club nothing that waits for it.
            if (seen.Match.matchData.LeagueType == CompetitiveType.League)
                NetworkController.Instance.ConfirmLiveMatch(isTutorialMatch: false).Quietly();
            MatchDataManager.Instance.LeaveLiveMatch();
        }
        if (seen.Report.TryGetIsUserWon(out var isWon) && isWon)
            UIManager.inst!.Show(new MatchWonPopup(seen.Match.matchData.LeagueType, seen.Report, closed: wantsReport =>
            {
                if (wantsReport) ShowReport();
                else GoHome();
            }));
        else ShowReport();

        void ShowReport() => UIManager.inst!.Show(new MatchReportNewPopup(seen.Result, seen.Report, seen.Match.matchReward, closed: GoHome));
    }

    private void GoHome()
    {
        if (!MatchDataManager.Instance.IsMatchLive) IPageMenu.Current!.OpenPage(Page.Home);
        StayForNext();
    }

    /// <summary>Once the club plays all other pages are closed, and whoever is still here can't come anew.</summary>
    private void StayForNext()
    {
        if (IsShown) Run(JoinNext());
    }

    private IEnumerator<Wait> JoinNext()
    {
        yield return Wait.Until(static () => MatchDataManager.Instance.IsMatchLive);
        Run(Join());
    }
}
