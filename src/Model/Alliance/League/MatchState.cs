namespace Quendrix.Model.Alliance.League;

/// <summary>How far two alliances are with their matches.</summary>
public enum MatchState
{
    PassMatch,
    NowPlaying,
    UpComing,
}
