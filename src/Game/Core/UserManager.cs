using Quendrix.Game.Net;
using Quendrix.Model.Account;
using Quendrix.Model.Club;
using Quendrix.Model.Players;
using Quendrix.Model.Squad;
using Quendrix.Model.Wire;

namespace Quendrix.Game.Core;

/// <summary>The signed-in manager, his club and his squads, as the server last told them. Every screen reads them here.</summary>
public sealed partial class UserManager : Singleton<UserManager>
{
    /// <summary>The pool of premium players was replaced.</summary>
    public event Action? OnUpdateSpecialTransferPlayers;

    /// <summary>Counts that the top bar shows have changed.</summary>
    public event Action? ItemsChanged;

    public UserData? UserData { get; set; }

    public ClubData? ClubData { get; set; }

    public AllianceCompactInfo AllianceCompactInfo { get; set; }

    public bool IsLogin { get; set; }

    public SquadManager SquadManager { get; } = new(CompetitiveType.League);

    public SquadManager AllianceSquadManager { get; } = new(CompetitiveType.AllianceLeague);

    /// <summary>For players lent to the alliance squad: the club that owns them.</summary>
    public Dictionary<Guid, Guid> AllianceOriginalPlayerClub { get; set; } = [];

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
            OnUpdateSpecialTransferPlayers?.Invoke();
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

    /// <summary>Takes the new totals that a reply carries, where it carries them.</summary>
    /// <param name="updateToMenuDisplay">Show them at once; otherwise an animation counts up to them.</param>
    public void UpdateInAppItemsAmount(Reply reply, bool updateToMenuDisplay)
    {
        if (!reply.Has(NetworkKeys.currentInAppItem)) return;
        UserData!.ItemCounts = reply.Get<InAppItemCounts>(NetworkKeys.currentInAppItem);
        if (updateToMenuDisplay) ItemsChanged?.Invoke();
    }

    /// <summary>Takes the number of tokens that a purchase or a sale left.</summary>
    public void UpdateTokens(Reply reply, bool updateToMenuDisplay)
    {
        UserData!.goldCoin = reply.Get<int>(NetworkKeys.tokenLeft);
        if (updateToMenuDisplay) ItemsChanged?.Invoke();
    }

    /// <summary>Asks anew for all that jerseys and emblems are made of.</summary>
    public void GetJerseyAndEmblemParts()
    {
        (JerseyParts, EmblemParts, PremiumJerseys, PremiumEmblems) = (null, null, null, null);
        var server = NetworkController.Instance;
        server.GetJerseyParts().Quietly().Then([NetworkKeys.jerseyParts], reply => JerseyParts = reply.Get<CustomJersey>(NetworkKeys.jerseyParts));
        server.GetEmblemParts().Quietly().Then([NetworkKeys.emblemParts], reply => EmblemParts = reply.Get<CustomEmblem>(NetworkKeys.emblemParts));
        server.GetPremiumJersey().Quietly().Then([NetworkKeys.premiumJerseys],
            reply => PremiumJerseys = reply.Get<List<ClubJerseyData>>(NetworkKeys.premiumJerseys));
        server.GetPremiumEmblems().Quietly().Then([NetworkKeys.premiumEmblems],
            reply => PremiumEmblems = reply.Get<List<ClubEmblemData>>(NetworkKeys.premiumEmblems));
    }
}
