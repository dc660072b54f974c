namespace Quendrix.Game.Account;

/// <summary>Makes up names for managers who have none yet, as in "K Walrus".</summary>
public static class ManagerNameUtilsHelper
{
    private static readonly string[] Animals =
    [
        "Badger", "Bison", "Cheetah", "Coyote", "Dinosaur", "Dolphin", "Dragon", "Eagle", "Elephant",
        "Fox", "Kangaroo", "Leopard", "Lion", "Orca", "Raccoon", "Squirrel", "Walrus", "Wolf",
    ];

    public static string GetRandomGeneratedManagerName() =>
        $"{(char)('A' + Random.Shared.Next(26))} {Animals[Random.Shared.Next(Animals.Length)]}";
}
