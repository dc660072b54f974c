namespace Quendrix.Model.Fixtures;

public sealed class ClubLeagueData
{
    public string ID { get; set; } = "";
    public string Name { get; set; } = "";

    /// <summary>Run by a player, not by the computer.</summary>
    public bool IsHuman { get; set; }
}
