using Quendrix.Model.Identity;
using Quendrix.Server.Actions;

namespace Quendrix.Server.Identity;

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

    public object GetCustomJerseyParts() => new { IdentityCatalogue.JerseyParts };

    public object GetFreeCustomJerseyParts() => new { JerseyParts = FreeJerseyParts };

    public object GetCustomEmblemParts() => new { IdentityCatalogue.EmblemParts };

    public object GetFreeCustomEmblemParts() => new { EmblemParts = FreeEmblemParts };

    public object GetPremuimJersey() => new { PremiumJerseys = IdentityCatalogue.Jerseys };

    public object GetPremuimEmblem() => new { PremiumEmblems = IdentityCatalogue.Emblems };

    public object SetActiveJersey(string jerseyID)
    {
        Refusal.If(!Club.Jerseys.ContainsKey(jerseyID), "error_not_owned");
        Club.ActiveJersey = jerseyID;
        return new { SetActiveJersey = true };
    }

    public object SetActiveEmblem(string emblemID)
    {
        Refusal.If(!Club.Emblems.ContainsKey(emblemID), "error_not_owned");
        Club.ActiveEmblemID = emblemID;
        return new { SetActiveEmblem = true };
    }

    private static List<CustomJerseyPart> Free(List<CustomJerseyPart> parts) => parts.FindAll(part => part.FreeCustomize);

    private static List<CustomEmblemPart> Free(List<CustomEmblemPart> parts) => parts.FindAll(part => part.FreeCustomize);
}
