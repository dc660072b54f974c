using System.Text;
using Quendrix.Model.Live;

namespace Quendrix.Game.Debug;

/// <summary>A match in words: each ball with all that happened, players by side and shirt number.</summary>
internal static class MatchText
{
    public static string Write(LiveMatchData match)
    {
        var text = new StringBuilder();
        foreach (var over in match.Overs)
        {
            text.AppendLine($"====== Inning {over.Timeline.Inning}, over {over.Timeline.Over}");
            foreach (var ball in over.Balls) Write(text, match, ball);
        }
        return text.ToString();
    }

    private static void Write(StringBuilder text, LiveMatchData match, LiveBallData ball)
    {
        text.AppendLine($"{ball.Timeline}, runs: {ball.Runs}, out: {ball.Out?.EventID.ToString() ?? "None"}");
        foreach (var action in ball.Actions)
            text.AppendLine($"\t{action.EventID}, runs: {action.Runs}, by: {TagOf(match, action.Actor)}, bowler: {TagOf(match, action.Bowler)}");
    }

    private static string TagOf(LiveMatchData match, Guid player)
    {
        if (match.HomeTeam.Squad.Players.Find(known => known.ID == player) is { } home) return $"Home:{home.ShirtNumber}";
        return match.AwayTeam.Squad.Players.Find(known => known.ID == player) is { } away ? $"Away:{away.ShirtNumber}" : "-";
    }
}
