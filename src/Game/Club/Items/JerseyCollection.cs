/*
 * Fills in for jerseys what Collection leaves open, reading the club's data and JerseyManager and
 * sending changes through ClubJerseyHelper. Items are cast to ClubJerseyData, so an emblem must
 * not be passed in. Unlike emblems, a jersey has team colours to be set when it is composed, and
 * it can have a fault that keeps the club from wearing it.
 */
using Quendrix.Engine.Drawing;
using Quendrix.Game.Account;
using Quendrix.Game.Club.Editors;
using Quendrix.Game.Core;
using Quendrix.Game.Ui;
using Quendrix.Model.Club;

namespace Quendrix.Game.Club.Items;

internal sealed class JerseyCollection : Collection
{
    public override string Key => "jersey";

    public override IEnumerable<ClubItemData> Owned => Club.Jerseys.Values;

    /// <summary>
    /// Empty rather than null until the server has told the jerseys, so OnSale is then empty too.
    /// </summary>
    public override IEnumerable<ClubItemData> Catalogue => JerseyManager.AllUniqueJerseys ?? [];

    public override IEnumerable<(Guid, ClubItemData)> Gifts =>
        Club.GiftItem.JerseyGift.Select(static gift => (gift.Key, (ClubItemData)gift.Value));

    public override string ActiveID => Club.ActiveJersey;

    public override bool HasOwnDesign => Club.ClaimedCustomJersey;

    public override IReadOnlyList<CustomPart>[]? Parts => UserManager.Instance.JerseyParts?.Slots;

    /// <summary>
    /// Four places, two fewer than an emblem has; the last two are colours. The order must stay, as
    /// parts are known by their place.
    /// </summary>
    public override string[] FirstParts => ["001", "001", "#ffffff", "#353535"];

    protected override IReadOnlyList<string> Free => Club.FreeJersey;

    /// <summary>
    /// Leaves number and keeper at their defaults, so the picture is the plain shirt.
    /// </summary>
    public override Sprite GetImage(ClubItemData item) => JerseyManager.GetJerseyImage((ClubJerseyData)item);

    public override int CountOwned(ClubItemData item) => Club.GetJerseyOwnedById(item.ID);

    public override ClubItemData Compose(string[] parts)
    {
        // The team colours follow the design's own two. GetJerseyImage builds the sprite's key
        // from them along with the parts, so they have to be set before the jersey is drawn.
        var jersey = new ClubJerseyData { Name = "Custom Jersey", JerseyParts = parts };
        (jersey.TeamPrimaryColor, jersey.TeamSecondaryColer) = (jersey.PrimaryColor, jersey.SecondaryColor);
        UserManager.Instance.CalculateJerseyPrice(jersey);
        return jersey;
    }

    /// <summary>
    /// Needs the parts from the server, so call it when Parts isn't null.
    /// </summary>
    public override string[] ComposeByChance() => new Designer(Random.Shared).DesignJersey(UserManager.Instance.JerseyParts!);

    /// <summary>
    /// A jersey that blends into the field gives the text to show; any other gives null, which
    /// means that it can be worn.
    /// </summary>
    public override string? FindFault(ClubItemData item) =>
        item is ClubJerseyData { BlendsIntoField: true } ? Localize("error_jersey_blends") : null;

    public override ItemEditorPopup CreateEditor(Action? bought) => new JerseyEditorPopup(bought);

    public override void ShowOffer(ClubItemData item, Action? bought) =>
        UIManager.inst!.Show(new BuyJerseyPopup((ClubJerseyData)item, bought));

    public override void ShowOwned(ClubItemData item, bool isWorn) =>
        UIManager.inst!.Show(new SelectJerseyPopup((ClubJerseyData)item, isWorn));

    /// <summary>
    /// A gift and a purchase differ in the id for sharing and in the last word, both chosen by
    /// isGift.
    /// </summary>
    public override void Celebrate(ClubItemData item, bool isGift) => UIManager.inst!.Show(
        new JerseyGetPopup((ClubJerseyData)item, isGift ? FacebookShareId.GetJerseyGift : FacebookShareId.BuyJersey, LastWord(item, isGift)));

    public override void Wear(ClubItemData item, Action done) => Change(() => ClubJerseyHelper.UpdateCurrentJersey(item.ID), done);

    public override void Buy(ClubItemData item, Action done) =>
        Change(() => ClubJerseyHelper.AddNewJersey(new ClubJerseyData((ClubJerseyData)item)), done);

    public override void GiveUp(ClubItemData item, Action done) => Change(() => ClubJerseyHelper.RemoveJersey(item.ID), done);

    protected override ShopItemClass GetClassByID(string id) => JerseyManager.GetTagByID(id);
}
