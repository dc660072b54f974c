using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Model.Cup;
using Quendrix.Model.Players;
using Quendrix.Model.Training;

namespace Quendrix.Game.Cup.Play;

/// <summary>The way from the play button to a match: what speaks against it comes first, then how the manager wants to see it.</summary>
/// <param name="finished">Runs when the manager has seen how the match ended.</param>
internal sealed class CupPlay(CupLobbyData cup, Action finished)
{
    public CupLobbyData Cup => cup;

    public Action Finished => finished;

    /// <summary>Goes on when the match is played; null: the manager is shown how it went.</summary>
    public Action? Played { get; init; }

    /// <summary>He wants the result at once.</summary>
    public bool IsSkipLiveMatch { get; set; }

    /// <summary>He plays with tired players.</summary>
    public bool PlaysTiredPlayers { get; set; }

    public static IReadOnlyList<PlayerData> TiredPlayers => [.. Team.Where(TrainingRules.IsTired)];

    public static IReadOnlyList<PlayerData> InjuredPlayers => [.. Team.Where(static player => player.RecoveryRemain > 0)];

    public static IEnumerable<PlayerData> Team => UserManager.Instance.SquadData.LineUpPlayers;

    /// <summary>One of the club's matches ends while this cup runs.</summary>
    public static bool HasLeagueMatch(CupLobbyData cup) =>
        MatchDataManager.Instance.TryGetCupLockedTime(out _, out var end) == MatchDataManager.CupLockedTimeStatus.HaveLockedTime
        && cup.StartTime <= end && end <= cup.EndTime;

    public void Start()
    {
        if (HasLeagueMatch(cup) && LeagueMatchDuringCupPopup.ShouldShowThisPopupAgainToday)
            UIManager.inst!.Show(new LeagueMatchDuringCupPopup(CheckTired));
        else CheckTired();
    }

    public void CheckTired()
    {
        if (TiredPlayers.Count > 0) UIManager.inst!.Show(new CupTiredPlayerPopup(this));
        else CheckInjured();
    }

    public void CheckInjured()
    {
        if (InjuredPlayers.Count > 0) UIManager.inst!.Show(new CupInjuredPlayerPopup(this));
        else UIManager.inst!.Show(new CupConfirmPopup(this));
    }

    /// <summary>The cup may have come to its end while the manager was asked, or a match of the club near.</summary>
    public void Draw()
    {
        if (MatchDataManager.Instance.AreCupsLocked) IPageMenu.Current!.ShowBackDropPopup(Localize("cup_lobby_status_locking"));
        else if (DataManager.Instance.ServerTime >= cup.LockTime) IPageMenu.Current!.ShowBackDropPopup(Localize("cup_cantplayunder5min"));
        else
        {
            CupReminder.InformPlayCupToday();
            UIManager.inst!.Show(new CupMatchingAnimationPopup(this));
        }
    }
}
