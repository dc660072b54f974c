using Quendrix.Game.Net;
using Quendrix.Model.Account;
using Quendrix.Model.Alliance;
using Quendrix.Model.Club;
using Quendrix.Model.Players;
using Quendrix.Model.Rewards;
using Quendrix.Model.Squad;

namespace Quendrix.Game.Core;

/// <summary>The signed-in manager, his club and his squads, as the server last told them. Every screen reads them here.</summary>
public sealed partial class UserManager : Singleton<UserManager>
{
    public UserData? UserData { get; set; }

    public ClubData? ClubData { get; set; }

    /// <summary>What the levels have brought that the manager has reached but not celebrated yet.</summary>
    public SortedDictionary<int, ManagerLevelReward> LevelRewards { get; } = [];

    /// <summary>The last one, since the login.</summary>
    public int CelebratedLevel { get; set; }

    /// <summary>Rewards for the assistant's tasks that wait; null until someone has asked.</summary>
    public int? UnclaimedRewardNum { get; set; }

    public AllianceCompactInfo AllianceCompactInfo { get; set; }

    public bool IsLogin { get; set; }

    public SquadManager SquadManager { get; } = new(CompetitiveType.League);

    public SquadManager AllianceSquadManager { get; } = new(CompetitiveType.AllianceLeague);

    /// <summary>Whose contracts or careers have ended with the season before, if this login has begun a new one.</summary>
    public IReadOnlyList<PlayerData> PlayersGoneWithSeason { get; set; } = [];

    /// <summary>For players lent to the alliance squad: the club that owns them.</summary>
    public Dictionary<Guid, Guid> AllianceOriginalPlayerClub { get; set; } = [];

    /// <summary>What the clubs are called that can lend players.</summary>
    public IReadOnlyDictionary<Guid, string> AllianceClubNames { get; set; } = new Dictionary<Guid, string>();

    /// <summary>The league squad.</summary>
    public SquadData SquadData
    {
        get => SquadManager.SquadData;
        set => SquadManager.SquadData = value;
    }

    public SquadData AllianceSquadData
    {
        get => AllianceSquadManager.SquadData;
        set => AllianceSquadManager.SquadData = value;
    }

    public SpecialTransferPlayer? SpecialTransferPlayers
    {
        get;
        set
        {
            if (value == field) return;
            field = value;
            StartSpecialTransferUpdateTimer();
        }
    }

    public CustomJersey? JerseyParts { get; private set; }

    public CustomEmblem? EmblemParts { get; private set; }

    public List<ClubJerseyData>? PremiumJerseys { get; private set; }

    public List<ClubEmblemData>? PremiumEmblems { get; private set; }

    public bool EmblemAndJerseyPartsLoaded =>
        JerseyParts is not null && EmblemParts is not null && PremiumJerseys is not null && PremiumEmblems is not null;

    public string? ClubTier => DataManager.Instance.ClubFameSettings.GetClubTier(SquadData.ClubFame);

    /// <summary>Asks anew for all that jerseys and emblems are made of.</summary>
    public void GetJerseyAndEmblemParts()
    {
        (JerseyParts, EmblemParts, PremiumJerseys, PremiumEmblems) = (null, null, null, null);
        var server = NetworkController.Instance;
        server.GetJerseyParts().Quietly().Then(reply => JerseyParts = reply.JerseyParts);
        server.GetEmblemParts().Quietly().Then(reply => EmblemParts = reply.EmblemParts);
        server.GetPremiumJersey().Quietly().Then(reply => PremiumJerseys = reply.PremiumJerseys);
        server.GetPremiumEmblems().Quietly().Then(reply => PremiumEmblems = reply.PremiumEmblems);
    }
}
