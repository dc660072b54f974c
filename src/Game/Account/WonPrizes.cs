using Quendrix.Engine;
using Quendrix.Engine.Platform;

namespace Quendrix.Game.Account;

/// <summary>What the player has won before he has a club. The device remembers it until he founds one.</summary>
internal static class WonPrizes
{
    private const string Key = "PracticePrizes";

    public static string[] Names => Preferences.GetText(Key).Split(',', StringSplitOptions.RemoveEmptyEntries);

    private static Preferences Preferences => Stage.Current.Services.Preferences;

    public static void Add(string name) => Preferences.Set(Key, string.Join(',', Names.Append(name).Distinct()));

    public static void Clear() => Preferences.Delete(Key);
}
