using Quendrix.Model.Club;
using Quendrix.Model.Live;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Range = Quendrix.Model.Configuration.Range;

namespace Quendrix.Server.Balance;

/// <summary>
/// A player's ability is the sum of his fifteen skills. 600 is a three-star player in a league of level 1; each level takes
/// more than a quarter of that more: what a club learns in nearly two seasons of daily training.
/// </summary>
public static class Squads
{
    public const float BaseCA = 600;
    public const float StarPercentIncreasePerLevel = 14;
    public const float StarPercentRange = 20;

    public static readonly SquadConfig Limits = new()
    {
        TotalLineupPlayer = 11,
        TotalSubstitution = 4,
        MaxRegularOutField = 5,
        MaxPowerPlayOutField = 2,
        DefaultBestPlayerInSquad = 3,
        MinPlayerFame = 0,
        MaxPlayerFame = 40,
        MinBestPlayerFame = 40,
        MaxBestPlayerFame = 120,
        ConditionAddForPeriod = 3,
        ConditionRegain = 6,
    };

    public static readonly LiveMatchConfig LiveMatch = new()
    {
        MatchDurationInMinute = 10,
        TutorialMatchDurationInMinute = 5,
        TotalBallToShow = 240,
        DisableRequestBeforeMatchStartInMinute = 2,
    };

    public static readonly ClubFameConfig Fame = new()
    {
        NumberPlayerForCalculateClubFame = 11,
        FameAddForManagerLogin = 1,
        FameAddForManagerWatchLiveMatch = 2,
        FameAddForClubWin = 5,
        FameAddForChanpionOfLeague = 100,
        FameAddForWorldwidePlayerSold = 5,
        FameAddForWorldwidePlayerRetired = 20,
        FameAddForSuperstarPlayerSold = 20,
        FameAddForSuperstarPlayerRetired = 80,
        ClubTier = new()
        {
            ["1"] = From(0, 499), ["2"] = From(500, 1499), ["3"] = From(1500, 3999), ["4"] = From(4000, 9999),
            ["5"] = From(10_000, 24_999), ["6"] = From(25_000, 59_999), ["7"] = From(60_000, 149_999), ["8"] = From(150_000, -1),
        },
        PlayerFameRange = new()
        {
            ["Unknown"] = From(0, 99), ["Local"] = From(100, 300), ["National"] = From(301, 700), ["Worldwide"] = From(701, 999),
            ["Superstar"] = From(1000, -1),
        },
        SquadFame = new() { ["Unknown"] = 0, ["Local"] = 5, ["National"] = 20, ["Worldwide"] = 60, ["Superstar"] = 150 },
    };

    /// <summary>What ability is worth in a league of this level.</summary>
    public static QualityUtil Quality(int leagueLevel) => new(BaseCA, StarPercentIncreasePerLevel, StarPercentRange, leagueLevel);

    /// <summary>Works out a squad's ability from its players'. Due whenever the players or the line-up change.</summary>
    public static void Rate(SquadData squad, int leagueLevel)
    {
        squad.TotalCAForAllPlayers = squad.Players.Sum(player => player.CA);
        squad.AverageCAForAllPlayers = squad.TotalCAForAllPlayers / squad.Players.Count;
        squad.TotalCAForLineup = squad.LineUpPlayers.Sum(player => player.CA);
        squad.AverageCAForLineup = squad.TotalCAForLineup / Limits.TotalLineupPlayer;
        squad.CAScore = Math.Clamp(Quality(leagueLevel).GetCAPercentValue(squad.AverageCAForLineup), 0, 100);
        squad.CAStar = Quality(leagueLevel).GetStarFromCA(squad.AverageCAForLineup);
        var famous = squad.Players.Select(player => player.PlayerFame).OrderDescending();
        squad.SquadFame = famous.Take(Fame.NumberPlayerForCalculateClubFame).Sum();
    }

    private static Range From(int lower, int upper) => new() { Lower = lower, Upper = upper };
}
