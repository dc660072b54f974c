using System.Security.Cryptography;
using System.Text;

namespace Quendrix.Server.Account;

/// <summary>What proves who somebody is. The database holds none of it in the clear.</summary>
internal static class Secrets
{
    private const string Consonants = "bdfgklmnprstvz";
    private const string Vowels = "aeiou";
    private const int KeyLength = 32;

    public static string HashDevice(string device) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(device)));

    /// <summary>
    /// The word that brings an account to a new device, such as "tamo-rike-vusa". It is worked out from a key beside the
    /// database, so that its owner can read it at any time though it is stored nowhere.
    /// </summary>
    public static string GetRecoveryWord(string folder, ManagerAccount account)
    {
        var hash = HMACSHA256.HashData(GetKey(folder), Encoding.UTF8.GetBytes($"{account.User.ID}/{account.Recoveries}"));
        var letters = hash.Take(12).Select((value, i) => Pick(i % 2 == 0 ? Consonants : Vowels, value));
        return string.Join('-', letters.Chunk(4).Select(part => new string(part)));

        static char Pick(string from, byte value) => from[value % from.Length];
    }

    public static bool IsRecoveryWord(string folder, ManagerAccount account, string word) => CryptographicOperations.FixedTimeEquals(
        Encoding.UTF8.GetBytes(Plain(word)), Encoding.UTF8.GetBytes(Plain(GetRecoveryWord(folder, account))));

    /// <summary>Proves later that this server wrote a text.</summary>
    public static string Sign(string folder, string text) =>
        Convert.ToHexString(HMACSHA256.HashData(GetKey(folder), Encoding.UTF8.GetBytes($"signed {text}")));

    public static bool IsSigned(string folder, string text, string signature) =>
        CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(signature), Encoding.UTF8.GetBytes(Sign(folder, text)));

    /// <summary>Without it all recovery words become others.</summary>
    public static bool HasKey(string folder) => ReadKey(PathOf(folder)) != null;

    private static string Plain(string word) => string.Concat(word.Where(char.IsLetter)).ToLowerInvariant();

    private static string PathOf(string folder) => Path.Combine(folder, "recovery.key");

    /// <summary>A file that a full disk or a crash cut short is no key: anybody could work out words made with an empty one.</summary>
    private static byte[]? ReadKey(string path) => File.Exists(path) && File.ReadAllBytes(path) is { Length: KeyLength } known ? known : null;

    private static byte[] GetKey(string folder)
    {
        var path = PathOf(folder);
        if (ReadKey(path) is { } known) return known;

        var key = RandomNumberGenerator.GetBytes(KeyLength);
        var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using var file = new FileStream(path, options);
        file.Write(key);
        file.Flush(flushToDisk: true);
        return key;
    }
}
