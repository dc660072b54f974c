using System.Drawing;
using Quendrix.Model.Fixtures;
using Quendrix.Model.Live;
using Quendrix.Model.Players;
using Quendrix.Model.Reports;
using Quendrix.Model.Squad;

namespace Quendrix.Showcase;

/// <summary>Balls between two made-up sides, to be shown on a field.</summary>
public static class SampleBall
{
    private static readonly string[] Regular =
    [
        "Wicket Keeper", "Bowler A-Left", "Slip 2", "Backward Point", "Leg Gully", "Short Third Man", "Third Man", "Deep Point", "Long Leg",
        "Deep Mid Wicket", "Deep Extra Cover",
    ];

    private static readonly string[] PowerPlay =
    [
        "Wicket Keeper", "Bowler A-Left", "Slip 2", "Fly Slip", "Gully", "Leg Gully", "Backward Square Leg", "Point", "Silly Point",
        "Deep Fine Leg", "Deep Cover",
    ];

    private static readonly string[] Names =
        ["Moore", "Silva", "Khan", "Bell", "Ali", "Roy", "Dube", "Gray", "Perera", "Cole", "Fox", "Das"];

    private static readonly TeamData Bowling = Side(firstNumber: 1), Batting = Side(firstNumber: 20);

    /// <param name="catcher">The position of whoever gets the ball.</param>
    public static LiveMatch2DAnimationData Of(MatchRecordEvent.Event kind, int runs = 0, string catcher = "Deep Point", bool isPowerPlay = false)
    {
        var lineUp = Bowling.Squad.LineUp;
        return new LiveMatch2DAnimationData
        {
            liveMatchData = new LiveMatchData(new MatchData(), Bowling, Batting, Guid.Empty),
            eventType = kind, batsmanDoRun = runs, isPowerPlayMode = isPowerPlay,
            bowlTeam = Bowling, batsTeam = Batting, bowlTeamLineUp = lineUp, batsTeamLineUp = Batting.Squad.LineUp,
            bowlTeamColor = Color.FromArgb(0xC6, 0x28, 0x28), batsTeamColor = Color.FromArgb(0x15, 0x65, 0xC0),
            wicketKeeper = lineUp[0].PlayerID, bowler = lineUp[1].PlayerID,
            batsManA = Batting.Squad.Players[0].ID, batsManB = Batting.Squad.Players[1].ID,
            catcher = lineUp.Find(unit => (isPowerPlay ? unit.PowerPlayLineUp : unit.RegularLineUp) == catcher)?.PlayerID ?? lineUp[3].PlayerID,
        };
    }

    private static TeamData Side(int firstNumber)
    {
        var players = Regular.Select((_, i) => new PlayerData
        {
            ID = Guid.NewGuid(), FirstName = "T", LastName = Names[(firstNumber + i) % Names.Length], ShirtNumber = firstNumber + i,
        });
        var squad = new SquadData { Players = [.. players] };
        squad.LineUp =
        [
            .. squad.Players.Select(static (player, i) =>
                new UnitLineUp { PlayerID = player.ID, RegularLineUp = Regular[i], PowerPlayLineUp = PowerPlay[i] }),
        ];
        return new TeamData { Squad = squad };
    }
}
