namespace Quendrix.Model.Strings;

/// <summary>Names that nobody has, for managers who only test the game.</summary>
public static class NameGenerator
{
    private static readonly string[] Vowels = ["a", "e", "i", "o", "u"];

    private static readonly string[] Consonants =
        ["b", "c", "d", "f", "g", "h", "j", "k", "l", "m", "n", "p", "q", "r", "s", "sh", "z", "zh", "t", "v", "w", "x", "y"];

    /// <summary>A first and a last name.</summary>
    public static string GeneratePerson(Random random) => $"{GenerateName(random.Next(4, 7), random)} {GenerateName(random.Next(6, 9), random)}";

    /// <param name="length">One more than it has sounds. At least 2.</param>
    public static string GenerateName(int length, Random random)
    {
        ArgumentOutOfRangeException.ThrowIfLessThan(length, 2);
        var sounds = Enumerable.Range(0, length - 1).Select(i => i % 2 == 0 ? Vowels : Consonants).Select(from => from[random.Next(from.Length)]);
        var name = string.Concat(sounds);
        return char.ToUpperInvariant(name[0]) + name[1..];
    }
}
