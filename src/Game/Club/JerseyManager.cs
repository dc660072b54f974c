using Quendrix.Engine.Drawing;
using Quendrix.Game.Account;
using Quendrix.Game.Club.Drawing;
using Quendrix.Game.Core;
using Quendrix.Model.Club;

namespace Quendrix.Game.Club;

/// <summary>Knows the looks of all jerseys, and keeps the club's own ready as a picture in colours and one in grey.</summary>
public sealed class JerseyManager : Singleton<JerseyManager>
{
    private JerseyPictures? prepared;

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

    /// <summary>Has both pictures ready when it returns, of the jersey that the club wears or of another.</summary>
    public void PrepareToSaveClubJersey(ClubJerseyData? jersey = null) => Prepare(jersey);

    /// <summary>The jersey without a number; a blank one when the club wears none.</summary>
    public Sprite GetMainJersey(ClubJerseyData? jersey = null) => Prepare(jersey)?.Main ?? GetJerseyImage(null);

    /// <summary>The same without its colours.</summary>
    public Sprite GetGrayJersey(ClubJerseyData? jersey = null) => Prepare(jersey)?.Gray ?? GetJerseyImage(null);

    /// <summary>For when the player signs out or the game may draw jerseys anew.</summary>
    public void DeleteCacheJersey()
    {
        prepared = null;
        SaveHelper.DeleteAllFileFromPath(JerseyPictures.CacheLocation);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        FacebookHelper.Instance.LoggedOut += DeleteCacheJersey;
    }

    private JerseyPictures? Prepare(ClubJerseyData? jersey)
    {
        jersey ??= ClubJerseyHelper.GetCurrentJersey();
        if (jersey is null) return null;
        return prepared?.ID == jersey.ID ? prepared : prepared = JerseyPictures.Prepare(jersey);
    }
}
