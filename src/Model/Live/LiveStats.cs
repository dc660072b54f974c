namespace Quendrix.Model.Live;

/// <summary>What both sides and each player have done so far in a match that is being played.</summary>
public sealed partial class LiveStats
{
}
