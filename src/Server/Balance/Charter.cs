namespace Quendrix.Server.Balance;

/// <summary>An alliance that clubs of the computer's have founded.</summary>
/// <param name="Channel">Its place among the channels.</param>
/// <param name="FromManagerLevel">Who is let in without being asked for; null when its leaders want to be asked.</param>
public sealed record Charter(string Name, string Message, int Channel, int Members, int Level, int? FromManagerLevel)
{
    public bool IsPublic { get; init; } = true;
}
