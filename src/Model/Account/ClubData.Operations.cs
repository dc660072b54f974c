using System.Diagnostics;
using Newtonsoft.Json;
using Quendrix.Model.Club;
using Quendrix.Model.Finance;
using Quendrix.Model.Social;

namespace Quendrix.Model.Account;

partial class ClubData
{
    [JsonIgnore]
    public TVRightOption CurrentTVRightOption => TVRights.Option;

    [JsonIgnore]
    public bool HasUncliamedReferralReward => ReferralRewards.ContainsValue(false);

    [JsonIgnore]
    public bool HasMentor => MentorClubID != Guid.Empty;

    [JsonIgnore]
    public bool IsPendingRequestJoinAlliance => !JoinedAlliance && AllianceID != Guid.Empty;

    public bool IsFriendFull(FriendConfig config) => FriendList.Count >= config.MaximumFriends;

    /// <summary>The first custom jersey is free; later ones cost what their parts cost.</summary>
    public void CalculateJerseyPrice(ClubJerseyData jersey, CustomJersey parts) =>
        jersey.TokenPrice = ClaimedCustomJersey ? parts.GetPrice(jersey) : 0;

    /// <summary>The first custom emblem is free; later ones cost what their parts cost.</summary>
    public void CalculateEmblemPrice(ClubEmblemData emblem, CustomEmblem parts) =>
        emblem.TokenPrice = ClaimedCustomEmblem ? parts.GetPrice(emblem) : 0;

    /// <summary>Takes over what was bought, and wears it at once.</summary>
    public void Buy(ClubJerseyData jersey)
    {
        if (jersey.TokenPrice < 1) FreeJersey.Add(jersey.ID);
        ClaimedCustomJersey |= !jersey.IsPreset;
        AddJersey(jersey);
        ActiveJersey = jersey.ID;
    }

    /// <summary>Takes over what was bought, and shows it at once.</summary>
    public void Buy(ClubEmblemData emblem)
    {
        if (emblem.TokenPrice < 1) FreeEmblem.Add(emblem.ID);
        ClaimedCustomEmblem |= !emblem.IsPreset;
        AddEmblem(emblem);
        ActiveEmblemID = emblem.ID;
    }

    /// <summary>Takes a gift. It isn't worn yet, and can't be turned into money.</summary>
    public void Receive(ClubJerseyData jersey)
    {
        AddJersey(jersey);
        FreeJersey.Add(jersey.ID);
    }

    /// <summary>Takes a gift. It isn't shown yet, and can't be turned into money.</summary>
    public void Receive(ClubEmblemData emblem)
    {
        AddEmblem(emblem);
        FreeEmblem.Add(emblem.ID);
    }

    /// <summary>Lets go of one, sold or thrown away.</summary>
    public void GiveUpJersey(string id)
    {
        RemoveJersey(id);
        FreeJersey.Remove(id);
    }

    /// <summary>Lets go of one, sold or thrown away.</summary>
    public void GiveUpEmblem(string id)
    {
        RemoveEmblem(id);
        FreeEmblem.Remove(id);
    }

    public void AddJersey(ClubJerseyData jersey) => Add(Jerseys, jersey);

    public void AddEmblem(ClubEmblemData emblem) => Add(Emblems, emblem);

    public void RemoveJersey(string id) => Remove(Jerseys, id);

    public void RemoveEmblem(string id) => Remove(Emblems, id);

    public int GetJerseyOwnedById(string id) => CountOwned(Jerseys, id);

    public int GetEmblemOwnedById(string id) => CountOwned(Emblems, id);

    public ClubEmblemData? GetActiveEmblemData()
    {
        if (!string.IsNullOrEmpty(ActiveEmblemID)) return Emblems.GetValueOrDefault(ActiveEmblemID);
        Trace.TraceError("ClubData: ActiveEmblemID is null or empty.");
        return null;
    }

    public ClubJerseyData? GetActiveJerseyData() => Jerseys.GetValueOrDefault(ActiveJersey);

    public ClubInfoData GetClubInfoData() =>
        new() { ID = ID, Name = Name, EmblemData = Emblems.GetValueOrDefault(ActiveEmblemID) };

    public void UpdateFriendAndPendingList(IEnumerable<FriendDetail> friends, IEnumerable<FriendDetail> pending)
    {
        FriendList = [.. friends.Select(friend => friend.ID)];
        if (FriendList.RemoveAll(id => id == ID) > 0)
            Trace.TraceWarning("ClubData: friendDetailList should not have your own clubID.");
        PendingFriendList = [.. pending.Select(friend => friend.ID)];
    }

    private static void Add<T>(Dictionary<string, T> items, T item) where T : ClubItemData
    {
        if (items.TryGetValue(item.ID, out var owned))
        {
            owned.Owned++;
            return;
        }
        item.Owned = 1;
        items.Add(item.ID, item);
    }

    private static void Remove<T>(Dictionary<string, T> items, string id) where T : ClubItemData
    {
        if (!items.TryGetValue(id, out var item)) return;
        if (item.Owned < 2) items.Remove(id);
        else item.Owned--;
    }

    private static int CountOwned<T>(Dictionary<string, T> items, string id) where T : ClubItemData
    {
        if (!items.TryGetValue(id, out var item)) return 0;
        return item.IsPreset ? item.Owned : 1;
    }
}
