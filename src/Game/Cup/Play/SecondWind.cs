using Quendrix.Engine;
using Quendrix.Engine.Platform;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Game.Services;
using Quendrix.Game.Videos;
using Quendrix.Model.Cup;

namespace Quendrix.Game.Cup.Play;

/// <summary>
/// After a cup match a video may bring the players' condition back. The longer there was no offer, the likelier the next one.
/// </summary>
internal static class SecondWind
{
    private const string Placement = "CupSecondwind";
    private const int CUP_SECOND_WIND_CHANCE_STEP = 10;
    private const int CUP_SECOND_WIND_MAX_CHANCE = 100;
    private const string CUP_SECOND_WIND_CHANCE_KEY = "CupSecondWindChanceKey";

    private static Preferences Preferences => Stage.Current.Services.Preferences;

    private static DateTime Now => DataManager.Instance.ServerTime;

    /// <summary>The chance is drawn after each match, whether or not there is a video.</summary>
    /// <param name="match">When it was played.</param>
    public static bool IsOffered(DateTime match)
    {
        var isDrawn = CheckCupSecondWindChance();
        return isDrawn && Now < match + CupRules.SecondWindTime && VideoAdsManager.Instance.IsPlacementAvailable(Placement);
    }

    /// <param name="done">Runs after the server's answer.</param>
    /// <param name="missed">Runs when there is no video, or it wasn't watched to its end.</param>
    public static void Watch(Action done, Action missed)
    {
        ResetCupSecondWindChance();
        VideoAdsManager.Instance.ShowVideoAds(Placement, () => RestorePlayers(done), missed);
    }

    private static void RestorePlayers(Action done) => NetworkController.Instance.RestorePlayerConditionToOriginal().WithLoader().Always(done)
        .Then(static _ => VideoAdsManager.Report(AnalyticEventID.Ads_Cup_Second_Wind));

    /// <summary>Draws, and remembers that it did.</summary>
    private static bool CheckCupSecondWindChance()
    {
        var chance = Preferences.GetNumber(CUP_SECOND_WIND_CHANCE_KEY);
        var isOffered = chance > 0 && Random.Shared.Next((CUP_SECOND_WIND_MAX_CHANCE - chance) / CUP_SECOND_WIND_CHANCE_STEP + 1) == 0;
        if (isOffered || chance >= CUP_SECOND_WIND_MAX_CHANCE) ResetCupSecondWindChance();
        else Preferences.Set(CUP_SECOND_WIND_CHANCE_KEY, chance + CUP_SECOND_WIND_CHANCE_STEP);
        return isOffered;
    }

    private static void ResetCupSecondWindChance() => Preferences.Set(CUP_SECOND_WIND_CHANCE_KEY, 0);
}
