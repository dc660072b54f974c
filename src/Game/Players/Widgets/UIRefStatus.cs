using Quendrix.Game.Core;
using Quendrix.Game.Core.Schedule;
using Quendrix.Model.Players;

namespace Quendrix.Game.Players.Widgets;

/// <summary>What is most urgent about a player, and the icon for it.</summary>
public static class UIRefStatus
{
    private const int ExhaustedBelow = 30;

    private static STATUS Warning => MatchDataManager.Instance.IsSeasonEnding ? STATUS.WARNING : STATUS.PRE_WARNING;

    /// <summary>It is high time to renew his contract.</summary>
    public static bool IsWarning(PlayerData player) =>
        player.IsPreWaning && Warning == STATUS.WARNING && TutorialManager.Instance.IsTutorialCompleted;

    public static STATUS GetStatus(bool injured, float percentCondition, bool contractExpireThisSeason) =>
        injured ? STATUS.INJURY
        : contractExpireThisSeason ? Warning
        : percentCondition < ExhaustedBelow ? STATUS.EXHAUST
        : STATUS.NONE;

    /// <summary>The name of the icon; there is none for <see cref="STATUS.NONE"/>.</summary>
    public static string GetSprite(STATUS status) => $"status_{status}".ToLowerInvariant();
}
