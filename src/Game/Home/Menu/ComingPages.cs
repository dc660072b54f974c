namespace Quendrix.Game.Home.Menu;

/// <summary>The pages that aren't built yet. Whoever builds one gives it a template and takes it from here.</summary>
public static class ComingPages
{
    public static readonly HashSet<string> Keys =
    [
        Page.Live, Page.Squad, Page.Training, Page.Fixtures, Page.League, Page.Cup, Page.Transfer, Page.Agency, Page.Alliance, Page.Club,
        Page.Manager, Page.Finance, Page.Ground, Page.ClubShop, Page.VisitGround,
    ];
}
