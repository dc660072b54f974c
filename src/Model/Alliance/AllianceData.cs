namespace Quendrix.Model.Alliance;

/// <summary>Clubs that play together: who they are, who leads them, and what they have put together.</summary>
public sealed class AllianceData
{
    public Guid ID { get; set; }
    public string Name { get; set; } = "";

    /// <summary>The letter on its badge.</summary>
    public string Avatar { get; set; } = "";

    /// <summary>What its leaders tell the members, and whoever looks for an alliance.</summary>
    public string Description { get; set; } = "";

    /// <summary>From 1.</summary>
    public int Level { get; set; } = 1;
    public string Channel { get; set; } = "";

    /// <summary>Lets a club in at once. Empty for everybody who mayn't know it.</summary>
    public string AllianceKey { get; set; } = "";

    /// <summary>In thousands.</summary>
    public int Fund { get; set; }

    /// <summary>Managers of this level are let in without being asked for, see <see cref="AutoAccept"/>.</summary>
    public int MinManagerLevelToJoin { get; set; } = 5;
    public Guid Captain { get; set; }
    public List<Guid> ViceCaptain { get; set; } = [];
    public Dictionary<Guid, AllianceMemberData> Member { get; set; } = [];

    /// <summary>Clubs that have asked to join.</summary>
    public List<Guid> ToBeApproveMember { get; set; } = [];
    public bool IsPublic { get; set; }
    public bool AutoAccept { get; set; }
    public bool JoinedAllianceLeague { get; set; }

    /// <summary>How often it has won each cup.</summary>
    public Dictionary<AllianceTrophy, int> AllianceTrophys { get; set; } = [];

    /// <summary>Of the last alliance league.</summary>
    public AllianceTrophy CurrentTrophy { get; set; }

    /// <summary>Plain members see the key too.</summary>
    public bool showKeyToMember { get; set; }

    public bool IsCaptain(Guid club) => club == Captain;

    public bool IsViceCaptain(Guid club) => ViceCaptain.Contains(club);

    public AllianceMemberData? GetMemberData(Guid club) => Member.GetValueOrDefault(club);

    public AllianceRole GetRole(Guid club) =>
        IsCaptain(club) ? AllianceRole.Captain
        : IsViceCaptain(club) ? AllianceRole.ViceCaptain
        : Member.ContainsKey(club) ? AllianceRole.Memeber : AllianceRole.Undefined;

    /// <summary>Below zero for those who mostly come last.</summary>
    public int GetAllianceScore() =>
        4 * CountTrophies(AllianceTrophy.FirstPriceTrophy) + 2 * CountTrophies(AllianceTrophy.SeacondPriceTrophy)
        + CountTrophies(AllianceTrophy.ThirdPriceTrophy) - CountTrophies(AllianceTrophy.FourthPriceTrophy);

    public int CountTrophies(AllianceTrophy place) => AllianceTrophys.GetValueOrDefault(place);

    /// <summary>As a club may see it: the key is for those who may let others in.</summary>
    public AllianceData ShowTo(Guid club)
    {
        var shown = (AllianceData)MemberwiseClone();
        var maySee = GetRole(club) is AllianceRole.Captain or AllianceRole.ViceCaptain || showKeyToMember && Member.ContainsKey(club);
        if (!maySee) shown.AllianceKey = "";
        return shown;
    }
}
