namespace Quendrix.Model.Matches;

/// <summary>How a match ended for one side. The first three are wins.</summary>
public enum MatchResult
{
    WinNormal,
    WinTie,
    WinBye,
    Draw,
    Lose,
}
