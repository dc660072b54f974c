using Quendrix.Model.Alliance;
using Quendrix.Server.Data;

namespace Quendrix.Server.Alliance;

/// <summary>What only the server keeps of an alliance. It has the alliance's id.</summary>
[Kind("AllianceBook")]
public sealed class AllianceBook
{
    public DateTime Founded { get; set; }

    /// <summary>All that the computer's members did before has happened.</summary>
    public DateTime LivedUntil { get; set; }

    /// <summary>The Monday since which donations of the week are added up.</summary>
    public DateTime Week { get; set; }

    /// <summary>When each club that waits for an answer asked to join.</summary>
    public Dictionary<Guid, DateTime> Applied { get; set; } = [];

    /// <summary>Since when each member is here. Of those who came long ago it may be unknown.</summary>
    public Dictionary<Guid, DateTime> Joined { get; set; } = [];

    /// <summary>On which days each manager has come lately.</summary>
    public Dictionary<Guid, List<DateTime>> Visits { get; set; } = [];

    /// <summary>What new members have donated on the day of <see cref="NewcomersGaveOn"/>, in thousands.</summary>
    public int NewcomersGave { get; set; }
    public DateTime NewcomersGaveOn { get; set; }

    /// <summary>When each member last did something here.</summary>
    public Dictionary<Guid, DateTime> Seen { get; set; } = [];

    /// <summary>By the club that has asked. Those that are filled stay until they expire.</summary>
    public Dictionary<Guid, AllianceItemRequestedModel> Requests { get; set; } = [];

    /// <summary>What each member has bought today.</summary>
    public Dictionary<Guid, Shopping> Shopping { get; set; } = [];
}
