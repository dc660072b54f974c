namespace Quendrix.Harness;

/// <summary>A person in front of the window couldn't have done that.</summary>
public sealed class PlayException(string message) : Exception(message);
