using Quendrix.Model.Club;
using Quendrix.Model.Rewards;
using Quendrix.Model.Wire;
using Quendrix.Server.Actions;
using Quendrix.Server.Finance;

namespace Quendrix.Server.Club;

/// <summary>What the club wears, and what it could.</summary>
public sealed class IdentityActions : Feature
{
    /// <summary>What the editors offer for the first custom item, which is free.</summary>
    private static readonly CustomJersey FreeJerseyParts = new()
    {
        Shape = Free(IdentityCatalogue.JerseyParts.Shape),
        Pattern = Free(IdentityCatalogue.JerseyParts.Pattern),
        PrimaryColor = Free(IdentityCatalogue.JerseyParts.PrimaryColor),
        SecondaryColor = Free(IdentityCatalogue.JerseyParts.SecondaryColor),
    };

    private static readonly CustomEmblem FreeEmblemParts = new()
    {
        Shape = Free(IdentityCatalogue.EmblemParts.Shape),
        Pattern = Free(IdentityCatalogue.EmblemParts.Pattern),
        Symbol = Free(IdentityCatalogue.EmblemParts.Symbol),
        SymbolColor = Free(IdentityCatalogue.EmblemParts.SymbolColor),
        PrimaryColor = Free(IdentityCatalogue.EmblemParts.PrimaryColor),
        SecondaryColor = Free(IdentityCatalogue.EmblemParts.SecondaryColor),
    };

    public JerseyPartsReply GetCustomJerseyParts() => new(IdentityCatalogue.JerseyParts);

    public JerseyPartsReply GetFreeCustomJerseyParts() => new(FreeJerseyParts);

    public EmblemPartsReply GetCustomEmblemParts() => new(IdentityCatalogue.EmblemParts);

    public EmblemPartsReply GetFreeCustomEmblemParts() => new(FreeEmblemParts);

    public PremiumJerseysReply GetPremuimJersey() => new([.. IdentityCatalogue.Jerseys]);

    public PremiumEmblemsReply GetPremuimEmblem() => new([.. IdentityCatalogue.Emblems]);

    public ActiveJerseyReply SetActiveJersey(string jerseyID)
    {
        CheckSeasonNotStarting();
        Refusal.If(!Club.Jerseys.ContainsKey(jerseyID), "error_not_owned");
        Club.ActiveJersey = jerseyID;
        return new ActiveJerseyReply(SetActiveJersey: true);
    }

    public ActiveEmblemReply SetActiveEmblem(string emblemID)
    {
        CheckSeasonNotStarting();
        Refusal.If(!Club.Emblems.ContainsKey(emblemID), "error_not_owned");
        Club.ActiveEmblemID = emblemID;
        return new ActiveEmblemReply(SetActiveEmblem: true);
    }

    public ServerReply AddJersey(ClubJerseyData jersey) =>
        Buy(() => jersey.IsPreset ? new ClubJerseyData(Find(IdentityCatalogue.Jerseys, jersey.ID)) : MakeCustom(jersey), Club.Buy);

    public ServerReply AddEmblem(ClubEmblemData emblem) =>
        Buy(() => emblem.IsPreset ? new ClubEmblemData(Find(IdentityCatalogue.Emblems, emblem.ID)) : MakeCustom(emblem), Club.Buy);

    public ServerReply RemoveJersey(string jerseyID) =>
        GiveUp(Club.Jerseys, jerseyID, Club.ActiveJersey, Club.FreeJersey, Club.GiveUpJersey);

    public ServerReply RemoveEmblem(string emblemID) =>
        GiveUp(Club.Emblems, emblemID, Club.ActiveEmblemID, Club.FreeEmblem, Club.GiveUpEmblem);

    /// <summary>What is bought is worn at once.</summary>
    private ServerReply Buy<T>(Func<T> choose, Action<T> take) where T : ClubItemData
    {
        CheckSeasonNotStarting();
        var bought = choose();
        Purse.Pay(Expense.Identity, new Goods { Tokens = bought.TokenPrice });
        take(bought);
        return new ServerReply { TokenLeft = User.goldCoin };
    }

    /// <summary>Sells one or throws it away. Of several that are alike the club wears one, and the others can go.</summary>
    private ServerReply GiveUp<T>(Dictionary<string, T> owned, string id, string worn, List<string> free, Action<string> letGo) where T : ClubItemData
    {
        CheckSeasonNotStarting();
        Refusal.If(!owned.TryGetValue(id, out var item), "error_not_owned");
        Refusal.If(id == worn && item!.Owned < 2, "error_in_use");
        Purse.Receive(Income.Collection, new Goods { Tokens = SalePrice(id, free) });
        letGo(id);
        return new ServerReply { TokenLeft = User.goldCoin };
    }

    private static int SalePrice(string id, List<string> free) => free.Contains(id) || id.StartsWith('F') ? 0 : 1;

    /// <summary>A ready-made item that the club has come far enough for. What fame brings is never sold.</summary>
    private T Find<T>(T[] catalogue, string id) where T : ClubItemData
    {
        var item = Array.Find(catalogue, item => item.ID == id) ?? throw new Refusal("error_not_on_offer");
        Refusal.If(Club.LastUnlockedFame < item.FameToUnlock || Club.ManagerLevel < item.ManagerLevelToUnlock, "error_locked");
        Refusal.If(item.TokenPrice < 1, "error_not_on_offer");
        return item;
    }

    private ClubJerseyData MakeCustom(ClubJerseyData sent)
    {
        var offer = Club.ClaimedCustomJersey ? IdentityCatalogue.JerseyParts : FreeJerseyParts;
        Refusal.If(!offer.Has(sent), "error_not_on_offer");
        Refusal.If(sent.BlendsIntoField, "error_jersey_blends");
        var jersey = new ClubJerseyData
        {
            ID = sent.ID,
            Name = "Custom Jersey",
            JerseyParts = sent.JerseyParts,
            TeamPrimaryColor = sent.PrimaryColor,
            TeamSecondaryColer = sent.SecondaryColor,
        };
        Club.CalculateJerseyPrice(jersey, offer);
        CheckId(jersey, Club.FreeJersey);
        return jersey;
    }

    private ClubEmblemData MakeCustom(ClubEmblemData sent)
    {
        var offer = Club.ClaimedCustomEmblem ? IdentityCatalogue.EmblemParts : FreeEmblemParts;
        Refusal.If(!offer.Has(sent), "error_not_on_offer");
        var emblem = new ClubEmblemData { ID = sent.ID, Name = "Custom Emblem", EmblemParts = sent.EmblemParts };
        Club.CalculateEmblemPrice(emblem, offer);
        CheckId(emblem, Club.FreeEmblem);
        return emblem;
    }

    /// <summary>
    /// The game has made the id of a free item, as it will use it; that of a paid one follows from its parts. Whoever asks twice for the
    /// free one doesn't pay for a second.
    /// </summary>
    private static void CheckId(ClubItemData item, List<string> free)
    {
        Refusal.If(free.Contains(item.ID), "error_already_yours");
        if (item.TokenPrice > 0) item.ConsturctId();
        else Refusal.If(!Guid.TryParse(item.ID, out var id) || item.ID != $"{id}", "A free item's id is a new GUID.");
    }

    private static List<CustomJerseyPart> Free(List<CustomJerseyPart> parts) => parts.FindAll(part => part.FreeCustomize);

    private static List<CustomEmblemPart> Free(List<CustomEmblemPart> parts) => parts.FindAll(part => part.FreeCustomize);
}
