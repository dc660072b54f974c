namespace Quendrix.Game.Ui.Pages;

/// <summary>The keys of the pages, which are those of their names and icons too.</summary>
public static class Page
{
    public const string Live = "live";
    public const string Home = "home";
    public const string Squad = "squad";
    public const string Training = "training";
    public const string Transfer = "transfer";
    public const string Fixtures = "fixture";
    public const string League = "league";
    public const string ChampionLeague = "champion_league";
    public const string Cup = "cup";
    public const string Alliance = "alliance";
    public const string Club = "club";
    public const string Manager = "manager";
    public const string Finance = "finance";
    public const string Ground = "ground";
    public const string ClubShop = "club_shop";
    public const string Option = "option";
    public const string Associations = "association";
    public const string VisitGround = "visit_ground";
    public const string Help = "help";
    public const string Agency = "agency";
    public const string Achievements = "achievements";
    public const string Friends = "friends";
    public const string Rankings = "rankings";
}
