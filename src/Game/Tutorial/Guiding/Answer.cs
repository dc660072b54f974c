namespace Quendrix.Game.Tutorial.Guiding;

/// <summary>Something that the player can say to the assistant.</summary>
internal sealed record Answer(string Text, Action Given);
