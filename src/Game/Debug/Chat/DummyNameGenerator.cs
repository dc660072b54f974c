/*
 * Joins a random first name to a number from 1 to 1999; Next leaves out its upper bound, hence the
 * added one.
 */
namespace Quendrix.Game.Debug.Chat;

/// <summary>Names for people who don't exist.</summary>
internal static class DummyNameGenerator
{
    private const int HighestNumber = 1999;

    private static readonly string[] Names = ["Mira", "Ravi", "Tomas", "Nok", "Leila", "Owen"];

    public static string GenerateName() => $"{Random.Shared.GetItems(Names, 1)[0]}{Random.Shared.Next(HighestNumber) + 1}";
}
