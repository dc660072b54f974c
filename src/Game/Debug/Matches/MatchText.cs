using System.Text;
using Quendrix.Model.Live;

namespace Quendrix.Game.Debug.Matches;

/// <summary>A match in words: who was at the crease on each ball, and all that happened. Players go by side and shirt number.</summary>
internal sealed class MatchText
{
    private readonly StringBuilder text = new();
    private readonly LiveMatchData match;

    private MatchText(LiveMatchData match) => this.match = match;

    /// <summary>Counts the match to its end.</summary>
    public static string Write(LiveMatchData match)
    {
        var writer = new MatchText(match);
        var (last, walk) = (default(LiveBallData), new LiveMatch2DController(match));
        for (; walk.CurrentBall is { } ball; walk.MoveToNextBall())
        {
            walk.ProcessCurrentTimeLine();
            if (last?.Timeline.Inning != ball.Timeline.Inning) writer.Head(44, "Inning", ball.Timeline.Inning);
            if (last?.Timeline.Inning != ball.Timeline.Inning || last.Timeline.Over != ball.Timeline.Over)
            {
                writer.Head(22, "Over", ball.Timeline.Over);
                writer.text.AppendLine($"Bowler: {writer.TagOf(writer.FindBowler(ball) ?? walk.CurrentBowler)}");
            }
            writer.Write(ball, walk);
            last = ball;
        }
        return writer.text.ToString();
    }

    private void Head(int length, string name, int number) => text.AppendLine($"{new string('=', length)}{name}: {number}");

    /// <summary>Who has the ball in this over from now on; null when that doesn't change.</summary>
    private Guid? FindBowler(LiveBallData first) => match.GetOrAddLiveOverData(first.Timeline.Inning, first.Timeline.Over).Balls
        .Select(static ball => ball.GetAction(MatchRecordEvent.Event.ASSIGN_BOWLER)).FirstOrDefault(static action => action is not null)?.Actor;

    private void Write(LiveBallData ball, LiveMatch2DController walk)
    {
        text.AppendLine($"{ball.Timeline}, Batter1: {TagOf(walk.CurrentBatsManA)}, Batter2: {TagOf(walk.CurrentBatsManB)}, " +
            $"Runs: {ball.Runs}, Out: {ball.Out?.EventID.ToString() ?? "None"}");
        foreach (var action in ball.Actions)
        {
            text.Append($"\tEventID: {action.EventID}, Runs: {action.Runs}");
            foreach (var (name, player) in new[]
            {
                ("Actor", action.Actor), ("Bowler", action.Bowler), ("OutMaker", action.OutMaker), ("Catcher", action.Catcher), ("PlayerIn", action.PlayerIn),
            })
                if (player != Guid.Empty) text.Append($", {name}: {TagOf(player)}");
            text.AppendLine(action.Achieved.Length > 0 ? $", {action.Achieved}" : "");
        }
    }

    private string TagOf(Guid player)
    {
        if (player == match.HomeTeam.Club.ID) return "Home";
        if (player == match.AwayTeam.Club.ID) return "Away";
        if (match.HomeTeam.Squad.Players.Find(known => known.ID == player) is { } home) return $"Home:{home.ShirtNumber}";
        return match.AwayTeam.Squad.Players.Find(known => known.ID == player) is { } away ? $"Away:{away.ShirtNumber}" : "-";
    }
}
