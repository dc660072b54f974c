namespace Quendrix.Model.Club;

public enum TrophyKind
{
    League,
    Cup,
}
