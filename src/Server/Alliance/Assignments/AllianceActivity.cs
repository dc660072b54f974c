namespace Quendrix.Server.Alliance.Assignments;

/// <summary>What members do together.</summary>
internal enum AllianceActivity { Training, CupWin, LeagueWin }
