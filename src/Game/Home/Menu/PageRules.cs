using Quendrix.Game.Services;
using Quendrix.Game.Ui.Pages;

namespace Quendrix.Game.Home.Menu;

/// <summary>All pages, in the order of the menu.</summary>
public static class PageRules
{
    public static readonly PageRule[] All =
    [
        new(Page.Live) { OpensAtOnce = true, OpensInMatch = true },
        new(Page.Home) { OpensAtOnce = true },
        new(Page.Squad),
        new(Page.Training),
        new(Page.Fixtures) { NeedsSeason = true },
        new(Page.League) { NeedsSeason = true },
        new(Page.Cup),
        new(Page.Transfer) { NeedsSeason = true },
        new(Page.Agency),
        new(Page.Alliance) { OpenEvent = AnalyticEventID.Open_Alliance_Page },
        new(Page.Friends),
        new(Page.Rankings),
        new(Page.Club),
        new(Page.Manager) { OpenEvent = AnalyticEventID.Open_Manager_Page },
        new(Page.Finance) { NeedsSeason = true },
        new(Page.Ground),
        new(Page.ClubShop) { OpenEvent = AnalyticEventID.Open_Store_Page },
        new(Page.Option),
        new(Page.VisitGround) { IsHidden = true },
        new(Page.Achievements) { IsHidden = true },
        new(Page.ChampionLeague) { IsHidden = true },
        new(Page.Associations) { IsHidden = true },
    ];

    public static PageRule? Find(string key) => Array.Find(All, rule => rule.Key == key);
}
