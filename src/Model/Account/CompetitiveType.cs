namespace Quendrix.Model.Account;

/// <summary>The kind of competition a match, squad or price belongs to.</summary>
public enum CompetitiveType
{
    League,
    ChampionLeague,
    SuperLeague,
    Cup,
    AllianceLeague,
    Friendly,
    Associate,
}
