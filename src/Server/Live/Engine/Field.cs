using Quendrix.Model.Squad.Fielding;
using static Quendrix.Server.Balance.Matches;

namespace Quendrix.Server.Live.Engine;

/// <summary>Eleven fielders on their spots, and what they make of a hit ball. Metres from the striker, the bowler's end below.</summary>
internal sealed class Field(TeamSheet side, IReadOnlyCollection<(int Player, string Position)> places)
{
    /// <summary>Of a unit of the drawing on which places are told.</summary>
    private const double Metres = 0.19;

    /// <summary>From the middle of the pitch to the striker.</summary>
    private const double Crease = 9.3;

    /// <summary>How far a ball rolls from one try to stop it to the next.</summary>
    private const double Step = 6;

    private static readonly Dictionary<string, (double X, double Y)> Spots =
        FieldPlace.All.Where(static place => place.LineUp is not null)
            .ToDictionary(static place => place.LineUp!, static place => (Metres * place.X, Metres * place.Y - Crease));

    private readonly (int Player, double Speed, double X, double Y)[] fielders =
        [.. places.Select(place => Place(side, place.Player, place.Position))];

    public IReadOnlyList<int> Players { get; } = [.. places.Select(static place => place.Player)];

    /// <summary>Who gets under a flying ball, and how far he has to go: 1 is as far as he can reach. -1 for nobody.</summary>
    public (int Player, double Difficulty) FindCatcher(Shot shot)
    {
        var (x, y) = (shot.Carry * shot.Direction.X, shot.Carry * shot.Direction.Y);
        var best = (Player: -1, Difficulty: 1.0);
        foreach (var fielder in fielders)
        {
            // Over his shoulder he sees less of the ball: that is why batsmen hit over a ring of fielders.
            var speed = shot.Carry > GetLength(fielder.X, fielder.Y) ? RunningBack * fielder.Speed : fielder.Speed;
            var reach = ArmLength + speed * Math.Max(0, shot.Hang - ReactionTime);
            var difficulty = GetLength(fielder.X - x, fielder.Y - y) / reach;
            if (difficulty < best.Difficulty) best = (fielder.Player, difficulty);
        }
        return best;
    }

    /// <summary>Who stops the ball, and when it is back at the wicket. -1 when it reaches the boundary.</summary>
    public (int Player, double Time) FindStop(Shot shot)
    {
        var best = (Player: -1, Time: double.MaxValue);
        var over = shot.End < Boundary ? double.MaxValue : shot.TimeTo(Boundary);
        foreach (var fielder in fielders)
        {
            var latest = Math.Min(over, best.Time - PickupTime);
            if (FindPlace(fielder.Speed, fielder.X, fielder.Y, shot, latest) is not { } place) continue;
            var time = place.Time + PickupTime + place.Way / (ThrowSpeed * side.Players[fielder.Player].Arm);
            if (time < best.Time) best = (fielder.Player, time);
        }
        return best;
    }

    /// <summary>The fielder runs to the first place on the ball's way where he can be before it, or to where it has come to rest.</summary>
    /// <returns>Null when that would be too late.</returns>
    private static (double Way, double Time)? FindPlace(double speed, double x, double y, Shot shot, double latest)
    {
        var (directionX, directionY) = shot.Direction;
        var aside = Math.Abs(x * directionY - y * directionX);
        if (GetRunTime(aside) > latest) return null;

        var end = Math.Min(shot.End, Boundary);
        for (var way = Math.Clamp((x * directionX + y * directionY) / 2, shot.Carry, end); ; way = Math.Min(way + Step, end))
        {
            var ball = shot.TimeTo(way);
            if (ball > latest) return null;
            var run = GetRunTime(GetLength(x - way * directionX, y - way * directionY));
            if (run <= ball) return (way, ball);
            if (way >= end) return shot.End < Boundary ? (way, run) : null;
        }

        double GetRunTime(double distance) => ReactionTime + Math.Max(0, distance - ArmLength) / speed;
    }

    private static (int, double, double, double) Place(TeamSheet side, int player, string position)
    {
        var (x, y) = Spots[position];
        return (player, RunningSpeed * side.Fielding.Speed * Math.Sqrt(side.Players[player].Legs), x, y);
    }

    private static double GetLength(double x, double y) => Math.Sqrt(x * x + y * y);
}
