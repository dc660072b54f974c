namespace Quendrix.Game.Tutorial.Guiding;

/// <summary>On which side of the screen the assistant stands. Free: where she hides least.</summary>
internal enum Standing { Free, Left, Right }
