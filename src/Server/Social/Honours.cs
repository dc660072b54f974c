namespace Quendrix.Server.Social;

/// <summary>What a manager's club has won in leagues. It has the club's id.</summary>
public sealed class Honours
{
    /// <summary>Seasons that it finished first.</summary>
    public int Titles { get; set; }

    /// <summary>At the end of its last season; 0 for none.</summary>
    public int LastPlace { get; set; }
}
