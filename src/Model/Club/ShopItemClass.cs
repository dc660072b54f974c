namespace Quendrix.Model.Club;

/// <summary>How the shop sorts emblems and jerseys.</summary>
public enum ShopItemClass
{
    REGULAR,
    PREMIUM,
    CLUBFAME,
    CLUBFAME_EVENT,
    NONE,
    FREE,
    OFFICIAL,
    MANAGERLEVEL,
}
