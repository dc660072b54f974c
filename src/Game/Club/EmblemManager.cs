using Quendrix.Engine.Drawing;
using Quendrix.Game.Club.Drawing;
using Quendrix.Game.Core;
using Quendrix.Model.Club;

namespace Quendrix.Game.Club;

/// <summary>Knows the looks of all emblems.</summary>
public static class EmblemManager
{
    private static readonly Sprite Blank = new EmblemSprite("", EmblemDesigns.Blank);

    /// <summary>The ready-made ones; null until the server has told them.</summary>
    public static IReadOnlyList<ClubEmblemData>? AllUniqueEmblems => UserManager.Instance.PremiumEmblems;

    public static ShopItemClass GetTagByData(ClubEmblemData emblem) => GetTagByID(emblem.ID);

    public static ShopItemClass GetTagByID(string id) => ClubItemData.GetShopClass(id, freePrefix: "FREE");

    /// <summary>The emblem as a sprite for any size; a blank shield without one.</summary>
    public static Sprite GetEmblemImage(ClubEmblemData? emblem) => emblem is null
        ? Blank
        : new EmblemSprite(emblem.IsPreset ? emblem.ID : string.Join(' ', emblem.EmblemParts), EmblemDesigns.Of(emblem));
}
