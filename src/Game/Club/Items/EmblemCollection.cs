/*
 * Fills in for emblems what Collection leaves open. What the club has is read from its data on
 * each call, so nothing is kept here that could grow stale. Items arrive as ClubItemData and are
 * cast to ClubEmblemData, so a jersey must not be passed in; Collection.Of makes that choice.
 * Wear, Buy and GiveUp go through Change, which runs done after the server's answer.
 */
using Quendrix.Engine.Drawing;
using Quendrix.Game.Account;
using Quendrix.Game.Club.Editors;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Model.Club;

namespace Quendrix.Game.Club.Items;

internal sealed class EmblemCollection : Collection
{
    public override string Key => "emblem";

    public override IEnumerable<ClubItemData> Owned => Club.Emblems.Values;

    /// <summary>
    /// An empty list stands in for null, so pages can go through it before the server has told the
    /// emblems.
    /// </summary>
    public override IEnumerable<ClubItemData> Catalogue => EmblemManager.AllUniqueEmblems ?? [];

    /// <summary>
    /// The key names the gift, not the emblem in it; opening a gift needs the former.
    /// </summary>
    public override IEnumerable<(Guid, ClubItemData)> Gifts =>
        Club.GiftItem.EmblemGift.Select(static gift => (gift.Key, (ClubItemData)gift.Value));

    public override string ActiveID => Club.ActiveEmblemID;

    public override bool HasOwnDesign => Club.ClaimedCustomEmblem;

    public override IReadOnlyList<CustomPart>[]? Parts => UserManager.Instance.EmblemParts?.Slots;

    /// <summary>
    /// Parts are told apart by their place alone, so the order counts: the third is the symbol,
    /// here none, and the last two are colours.
    /// </summary>
    public override string[] FirstParts => ["001", "001", IdentityCatalogue.NoSymbol, "001", "#ffffff", "#353535"];

    protected override IReadOnlyList<string> Free => Club.FreeEmblem;

    public override Sprite GetImage(ClubItemData item) => EmblemManager.GetEmblemImage((ClubEmblemData)item);

    public override int CountOwned(ClubItemData item) => Club.GetEmblemOwnedById(item.ID);

    public override ClubItemData Compose(string[] parts)
    {
        var emblem = new ClubEmblemData { Name = "Custom Emblem", EmblemParts = parts };
        // Comes after the parts are set, since the price is worked out for the finished emblem.
        UserManager.Instance.CalculateEmblemPrice(emblem);
        return emblem;
    }

    /// <summary>
    /// Needs the parts from the server, so call it when Parts isn't null.
    /// </summary>
    public override string[] ComposeByChance() => new Designer(Random.Shared).DesignEmblem(UserManager.Instance.EmblemParts!);

    public override ItemEditorPopup CreateEditor(Action? bought) => new EmblemEditorPopup(bought);

    public override void ShowOffer(ClubItemData item, Action? bought) =>
        UIManager.inst!.Show(new BuyEmblemPopup((ClubEmblemData)item, bought));

    public override void ShowOwned(ClubItemData item, bool isWorn) =>
        UIManager.inst!.Show(new SelectEmblemPopup((ClubEmblemData)item, isWorn));

    public override void Celebrate(ClubItemData item, bool isGift) => UIManager.inst!.Show(
        new EmblemGetPopup((ClubEmblemData)item, isGift ? FacebookShareId.GetEmblemGift : FacebookShareId.BuyEmblem, LastWord(item, isGift)));

    public override void Wear(ClubItemData item, Action done) => Change(() => ClubEmblemHelper.UpdateCurrentEmblem(item.ID), done);

    /// <summary>
    /// Hands over a new object made from the item, not the catalogue's own.
    /// </summary>
    public override void Buy(ClubItemData item, Action done) =>
        Change(() => ClubEmblemHelper.AddNewEmblem(new ClubEmblemData((ClubEmblemData)item)), done);

    public override void GiveUp(ClubItemData item, Action done) => Change(() => ClubEmblemHelper.RemoveEmblem(item.ID), done);

    protected override ShopItemClass GetClassByID(string id) => EmblemManager.GetTagByID(id);
}
