using Quendrix.Game.Core.Localization;
using Quendrix.Model.Live;
using Quendrix.Model.Reports;
using static Quendrix.Model.Live.MatchRecordEvent;

namespace Quendrix.Game.Live.Older;

/// <summary>Says what has happened. There are several sentences for each kind of action, and chance chooses, but never the same twice running.</summary>
internal sealed class Commentary(IMatchReportDataProvider match, Random random)
{
    private static readonly Dictionary<Event, string> Kinds = new()
    {
        [Event.BATSMAN_NOT_HIT_BALL] = "missed", [Event.BATSMAN_DO_0_RUN] = "no_run", [Event.BATSMAN_DO_1_RUN] = "one_run",
        [Event.BATSMAN_DO_2_RUN] = "runs", [Event.BATSMAN_DO_3_RUN] = "runs", [Event.BALL_HIT_BOUNDARY] = "four", [Event.BALL_OUT_OF_FIELD] = "six",
        [Event.BATSMAN_OUT_BOWL] = "bowled", [Event.BATSMAN_OUT_CAUGHT] = "caught", [Event.BATSMAN_OUT_RUN] = "run_out",
        [Event.BATSMAN_OUT_STUMPED] = "stumped", [Event.BATSMAN_OUT_LBW] = "lbw",
        [Event.ILLEGAL_BOWLED_BALL_WD] = "wide", [Event.ILLEGAL_BOWLED_BALL_NB] = "no_ball",
    };

    /// <summary>The number of the last sentence, by kind.</summary>
    private readonly Dictionary<string, int> said = [];

    /// <returns>Null for actions of which nobody speaks.</returns>
    public string? Tell(LiveActionData action)
    {
        if (!Kinds.TryGetValue(action.EventID, out var kind)) return null;
        var count = Enumerable.Range(1, int.MaxValue).TakeWhile(number => LocalizationManager.Instance.HasText(KeyOf(number))).Count();
        said[kind] = (said.GetValueOrDefault(kind) + random.Next(1, Math.Max(2, count))) % count;
        return Localize(KeyOf(said[kind] + 1),
            match.GetNameFromID(action.Actor), match.GetNameFromID(action.Bowler), match.GetNameFromID(action.OutMaker), action.Runs);

        string KeyOf(int number) => $"commentary_{kind}_{number}";
    }
}
