namespace Quendrix.Game.Ui.Popups;

/// <summary>Why a player is in a good mood.</summary>
public enum Success
{
    Reward,
    LeagueWin,
    CupWin,
}
