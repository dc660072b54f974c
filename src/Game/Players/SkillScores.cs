using Quendrix.Game.Core;
using Quendrix.Model.Players;

namespace Quendrix.Game.Players;

/// <summary>How good a player is at each thing for the manager's league, in percent.</summary>
public static class SkillScores
{
    public static float GetBatting(PlayerData player) => View(player).BattingCAScore;

    public static float GetBowling(PlayerData player) => View(player).BowlingCAScore;

    public static float GetFielding(PlayerData player) => View(player).FieldingCAScore;

    private static PlayerViewData View(PlayerData player) =>
        PlayerViewData.Make(player, clubName: "", DataManager.Instance.Quality, DataManager.Instance.ServerTime);
}
