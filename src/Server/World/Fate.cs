using System.Text;
using Quendrix.Server.Data;

namespace Quendrix.Server.World;

/// <summary>
/// Chance that is always the same for the same club and the same reason: what happens on a day, say, whenever it is asked for.
/// </summary>
internal static class Fate
{
    public static Random Of(Guid club, string reason) => new((int)Hash(club, reason));

    /// <summary>
    /// A number from 0 to 1. It takes a tenth of the time that a <see cref="Random"/> does, which counts where all clubs are
    /// asked.
    /// </summary>
    public static double ShareOf(Guid club, string reason) => Dice.Scatter(Hash(club, reason)) / (double)uint.MaxValue;

    /// <summary>String.GetHashCode is another one at each start.</summary>
    private static uint Hash(Guid club, string reason)
    {
        var hash = 2166136261u;
        foreach (var value in Encoding.UTF8.GetBytes(reason)) hash = (hash ^ value) * 16777619;
        foreach (var value in club.ToByteArray()) hash = (hash ^ value) * 16777619;
        return hash;
    }
}
