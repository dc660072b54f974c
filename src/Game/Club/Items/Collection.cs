using Quendrix.Engine.Drawing;
using Quendrix.Game.Club.Editors;
using Quendrix.Game.Core;
using Quendrix.Game.Net;
using Quendrix.Model.Account;
using Quendrix.Model.Club;

namespace Quendrix.Game.Club.Items;

/// <summary>The club's emblems, or its jerseys. Pages and popups treat both alike.</summary>
internal abstract class Collection
{
    public static readonly Collection Emblems = new EmblemCollection();
    public static readonly Collection Jerseys = new JerseyCollection();

    /// <summary>Begins the keys of its texts.</summary>
    public abstract string Key { get; }

    /// <summary>What the club has, in the order in which it came.</summary>
    public abstract IEnumerable<ClubItemData> Owned { get; }

    /// <summary>The ready-made ones; empty until the server has told them.</summary>
    public abstract IEnumerable<ClubItemData> Catalogue { get; }

    /// <summary>What fame brings isn't sold.</summary>
    public IEnumerable<ClubItemData> OnSale => Catalogue.Where(item =>
        (item.FameToUnlock, item.ManagerLevelToUnlock, item.TokenPrice) != (0, 0, 0) && GetClass(item) != ShopItemClass.CLUBFAME);

    /// <summary>What waits to be opened.</summary>
    public abstract IEnumerable<(Guid Gift, ClubItemData Item)> Gifts { get; }

    /// <summary>Of the one that the club wears.</summary>
    public abstract string ActiveID { get; }

    /// <summary>The club has designed one itself. The first of them is free.</summary>
    public abstract bool HasOwnDesign { get; }

    /// <summary>What own designs are made of: a list for each place in their parts. Null until the server has told it.</summary>
    public abstract IReadOnlyList<CustomPart>[]? Parts { get; }

    /// <summary>What the editor begins with.</summary>
    public abstract string[] FirstParts { get; }

    protected static ClubData Club => UserManager.Instance.ClubData!;

    /// <summary>It cost nothing, so it brings nothing either.</summary>
    protected abstract IReadOnlyList<string> Free { get; }

    public static Collection Of(ClubItemData item) => item is ClubJerseyData ? Jerseys : Emblems;

    public abstract Sprite GetImage(ClubItemData item);

    public abstract int CountOwned(ClubItemData item);

    /// <summary>An own design with its price.</summary>
    public abstract ClubItemData Compose(string[] parts);

    /// <summary>Parts that look well together.</summary>
    public abstract string[] ComposeByChance();

    /// <summary>Why the club can't wear it; null when it can.</summary>
    public virtual string? FindFault(ClubItemData item) => null;

    /// <summary>Ready-made ones have names; the others are called by what they are.</summary>
    public string NameOf(ClubItemData item) => item switch
    {
        { IsPreset: true, Name.Length: > 0 } => item.Name,
        _ when item.Name.StartsWith("Founders", StringComparison.Ordinal) => Localize($"{Key}_first"),
        _ => Localize($"{Key}_own"),
    };

    public ShopItemClass GetClass(ClubItemData item) => IsFree(item) ? ShopItemClass.FREE : GetClassByID(item.ID);

    /// <summary>In tokens.</summary>
    public int GetSellingPrice(ClubItemData item) => IsFree(item) || GetClassByID(item.ID) == ShopItemClass.CLUBFAME ? 0 : 1;

    public abstract ItemEditorPopup CreateEditor(Action? bought);

    public abstract void ShowOffer(ClubItemData item, Action? bought = null);

    public abstract void ShowOwned(ClubItemData item, bool isWorn);

    public abstract void Celebrate(ClubItemData item, bool isGift);

    /// <param name="done">Runs when the server has agreed, as in the following.</param>
    public abstract void Wear(ClubItemData item, Action done);

    /// <summary>The club wears it at once.</summary>
    public abstract void Buy(ClubItemData item, Action done);

    /// <summary>Sells it, or throws it away.</summary>
    public abstract void GiveUp(ClubItemData item, Action done);

    protected abstract ShopItemClass GetClassByID(string id);

    protected static void Change<T>(Func<ServerCall<T>> ask, Action done) where T : class =>
        UserManager.Instance.WhenClubIsFree(() => ask().WithLoader().Then(_ => done()));

    protected string LastWord(ClubItemData item, bool isGift) =>
        isGift ? Localize("fame_gift_claimed", NameOf(item)) : Localize("item_bought");

    private bool IsFree(ClubItemData item) => Free.Contains(item.ID);
}
