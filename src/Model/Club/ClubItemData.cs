using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Quendrix.Model.Club;

/// <summary>An emblem or a jersey. Ready-made ones have no parts, custom ones are put together from them.</summary>
public abstract class ClubItemData
{
    protected ClubItemData()
    {
    }

    /// <summary>A copy to preview changes on; the manager level it needs stays behind.</summary>
    protected ClubItemData(ClubItemData other)
    {
        ID = other.ID;
        TokenPrice = other.TokenPrice;
        IsPremium = other.IsPremium;
        Owned = other.Owned;
        FameToUnlock = other.FameToUnlock;
        Name = other.Name;
    }

    [JsonProperty(Order = 0)]
    public string ID { get; set; } = "";

    [JsonProperty(Order = 2)]
    public int TokenPrice { get; set; }

    [JsonProperty(Order = 5)]
    public bool IsPremium { get; set; }

    /// <summary>How many the club has.</summary>
    [JsonProperty(Order = 6)]
    public int Owned { get; set; }

    [JsonProperty(Order = 7)]
    public int FameToUnlock { get; set; }

    [JsonProperty(Order = 8)]
    public string Name { get; set; } = "";

    [JsonProperty(Order = 9)]
    public int ManagerLevelToUnlock { get; set; }

    [JsonIgnore]
    public bool IsPreset => Parts.Length == 0;

    protected abstract string[] Parts { get; }

    /// <summary>Tells the class of an item by its id: ready-made ones have short ids, whose first letters say it.</summary>
    public static ShopItemClass GetShopClass(string id, string freePrefix) => id switch
    {
        { Length: > 10 } => ShopItemClass.REGULAR,
        _ when id.StartsWith(freePrefix, StringComparison.Ordinal) => ShopItemClass.FREE,
        ['R', ..] => ShopItemClass.REGULAR,
        ['P', ..] => ShopItemClass.PREMIUM,
        ['F', ..] => ShopItemClass.CLUBFAME,
        _ => ShopItemClass.NONE,
    };

    /// <summary>TRUE when the club's fame has reached what the item needs: the wire has it so, against the name.</summary>
    public bool IsLocked(long lastUnlockedFame) => lastUnlockedFame >= FameToUnlock;

    /// <summary>The record as a request carries it.</summary>
    public JObject ToRequest(long lastUnlockedFame)
    {
        var record = JObject.FromObject(this);
        record.Add(nameof(IsLocked), IsLocked(lastUnlockedFame));
        return record;
    }

    /// <summary>Gives a new custom item its id: a fresh one when free, one made of the parts when paid.</summary>
    public void ConsturctId() => ID = TokenPrice < 1 ? Guid.NewGuid().ToString() : string.Concat(Parts);

    protected static string[] EmptySlots<TPart>() where TPart : struct, Enum =>
        [.. Enum.GetNames<TPart>().Select(_ => "")];
}
