namespace Quendrix.Game.Tutorial.Guiding;

/// <summary>Where on the screen the assistant stands. Free: on the side where she hides least.</summary>
internal enum Standing { Free, Left, Middle, Right }
