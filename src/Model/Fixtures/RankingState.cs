namespace Quendrix.Model.Fixtures;

/// <summary>How a rank changed since the last ranking.</summary>
public enum RankingState
{
    UnChange,
    RankUp,
    RankDown,
}
