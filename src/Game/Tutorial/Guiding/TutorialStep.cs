namespace Quendrix.Game.Tutorial.Guiding;

/// <summary>The steps that the player sees.</summary>
internal enum TutorialStep { Start, Team, Cup, Finish }
