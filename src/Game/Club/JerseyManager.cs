using Quendrix.Engine.Drawing;
using Quendrix.Game.Club.Drawing;
using Quendrix.Game.Core;
using Quendrix.Model.Club;

namespace Quendrix.Game.Club;

/// <summary>Knows the looks of all jerseys.</summary>
public static class JerseyManager
{
    /// <summary>The ready-made ones; null until the server has told them.</summary>
    public static IReadOnlyList<ClubJerseyData>? AllUniqueJerseys => UserManager.Instance.PremiumJerseys;

    public static ShopItemClass GetTagByData(ClubJerseyData jersey) => GetTagByID(jersey.ID);

    public static ShopItemClass GetTagByID(string id) => ClubItemData.GetShopClass(id, freePrefix: "Free");

    /// <summary>The jersey as a sprite for any size; a blank one without it.</summary>
    /// <param name="number">On its chest.</param>
    /// <param name="isKeeper">As the club's wicket keeper wears it.</param>
    public static Sprite GetJerseyImage(ClubJerseyData? jersey, int? number = null, bool isKeeper = false)
    {
        if (jersey is null) return new JerseySprite(("", number), JerseyDesigns.Blank, number);
        var looks = string.Join(' ', [jersey.ID, .. jersey.JerseyParts, jersey.TeamPrimaryColor, jersey.TeamSecondaryColer]);
        var design = isKeeper ? JerseyDesigns.OfKeeper(jersey) : JerseyDesigns.Of(jersey);
        return new JerseySprite((looks, number, isKeeper), design, number);
    }
}
