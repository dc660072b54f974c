namespace Quendrix.Engine.Platform;

/// <summary>The machine lacks something that the program can't do without. The message is for the player.</summary>
public sealed class CannotStartException(string message, Exception? cause = null) : Exception(message, cause);
