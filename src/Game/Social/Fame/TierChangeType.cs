namespace Quendrix.Game.Social.Fame;

/// <summary>What there is to tell a manager about his club's fame.</summary>
public enum TierChangeType
{
    NoChange,
    TierUp,
    TierInfo,
    WorldRankUp100Entry,
    WorldRankUp100Better,
    StayWorldRank100,
    DropWorldRank100,
}
