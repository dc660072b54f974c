using Quendrix.Game.Services;
using Quendrix.Model.Club;

namespace Quendrix.Game.Club;

/// <summary>Reports which emblems and jerseys are bought, with the tokens that the manager had before.</summary>
internal static class IdentityReports
{
    public static void ReportPurchase(ClubItemData item, int tokensBefore)
    {
        if (item is ClubJerseyData jersey) ReportPurchase(jersey, tokensBefore);
        else ReportPurchase((ClubEmblemData)item, tokensBefore);
    }

    private static void ReportPurchase(ClubEmblemData emblem, int tokensBefore)
    {
        if (emblem.IsPreset)
            AnalyticManager.Instance.Report(AnalyticEventID.Buy_Preset_Emblem, ("emblemID", emblem.ID), ("isPremium", emblem.IsPremium),
                ("priceGBars", emblem.TokenPrice), ("currentGBars", tokensBefore));
        else
            AnalyticManager.Instance.Report(AnalyticEventID.Buy_Custom_Emblem, ("shapeID", emblem.Shape), ("patternID", emblem.Pattern),
                ("symbolID", emblem.Symbol), ("symbolColorID", emblem.SymbolColour), ("priceGBars", emblem.TokenPrice), ("currentGBars", tokensBefore));
    }

    private static void ReportPurchase(ClubJerseyData jersey, int tokensBefore)
    {
        if (jersey.IsPreset)
            AnalyticManager.Instance.Report(AnalyticEventID.Buy_Preset_Jersey, ("jerseyID", jersey.ID), ("isPremium", jersey.IsPremium),
                ("priceGBars", jersey.TokenPrice), ("currentGBars", tokensBefore));
        else
            AnalyticManager.Instance.Report(AnalyticEventID.Buy_Custom_Jersey, ("shapeID", jersey.Shape), ("patternID", jersey.Pattern),
                ("primaryColor", jersey.PrimaryColor), ("secondaryColor", jersey.SecondaryColor), ("priceGBars", jersey.TokenPrice),
                ("currentGBars", tokensBefore));
    }
}
