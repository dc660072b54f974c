/*
 * Maps an item's class to a text key and a colour, and switches the badge off for a class that has
 * neither.
 */
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Club;
using SkiaSharp;

namespace Quendrix.Game.Club.Items;

/// <summary>Says what is special about an emblem or a jersey; most have none.</summary>
internal sealed class ItemTag : Badge
{
    public ItemTag(ShopItemClass itemClass) : base(32)
    {
        (string Text, SKColor Color)? tag = itemClass switch
        {
            ShopItemClass.PREMIUM => ("tag_premium", 0xFFC98A00),
            ShopItemClass.CLUBFAME or ShopItemClass.CLUBFAME_EVENT => ("tag_legacy", 0xFF6C4AA0),
            ShopItemClass.FREE => ("tag_free", 0xFF0B8A4B),
            ShopItemClass.OFFICIAL => ("tag_official", 0xFF2967B6),
            _ => null,
        };
        // PREMIUM gives a tag, so the badge shows; a class that falls to the last case gives null
        // and hides it.
        Active = tag is not null;
        if (tag is { } known) (Text, Color) = (Localize(known.Text), known.Color);
    }
}
