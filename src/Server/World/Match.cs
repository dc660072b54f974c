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

    public bool IsOf(Guid club) => Home == club || Away == club;
}
