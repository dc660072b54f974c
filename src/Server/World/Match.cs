namespace Quendrix.Server.World;

/// <summary>A match of a league.</summary>
public sealed class Match
{
    public Guid ID { get; set; }

    /// <summary>Of the season, from 1.</summary>
    public int Day { get; set; }
    public DateTime Time { get; set; }
    public Guid Home { get; set; }
    public Guid Away { get; set; }

    /// <summary>There is a record of it. Matches between the computer's clubs, and those of older worlds, have only a score.</summary>
    public bool IsRecorded { get; set; }

    /// <summary>It couldn't be played, and counts for nobody.</summary>
    public bool IsCalledOff { get; set; }

    /// <summary>Null until the match is over.</summary>
    public Score? Score { get; set; }

    public bool IsOf(Guid club) => Home == club || Away == club;

    public bool IsWonBy(Guid club) => Score is { } score && club == (score.Home.Runs > score.Away.Runs ? Home : Away);
}
