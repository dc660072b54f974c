namespace Quendrix.Model.Fixtures;

/// <summary>How a match ended for one side. The first three are wins.</summary>
public enum MatchResult
{
    WinNormal,
    WinTie,
    WinBye,
    Draw,
    Lose,
}
