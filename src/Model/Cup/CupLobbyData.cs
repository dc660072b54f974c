namespace Quendrix.Model.Cup;

/// <summary>A cup as the lobby shows it.</summary>
public sealed record CupLobbyData
{
    public Guid id { get; set; }

    /// <summary>"1 Hour(s) Cup" and the like.</summary>
    public string Name { get; set; } = "";

    /// <summary>Of the other club that matters: the leader, or the second when the manager's own club leads. 0 for none.</summary>
    public int LeaderPlace { get; set; }
    public int LeaderPoints { get; set; }
    public int LeaderPrize { get; set; }

    /// <summary>0 until the club has played.</summary>
    public int MyPlace { get; set; }
    public int MyPoints { get; set; }
    public int MyPrize { get; set; }
    public DateTime StartTime { get; set; }
    public DateTime EndTime { get; set; }
    public int TotalDailyWins { get; set; }

    /// <summary>As "e9c933".</summary>
    public string colorCode { get; set; } = "";

    /// <summary>False for a cup that is still to come.</summary>
    public bool isOpenClub { get; set; } = true;
}
