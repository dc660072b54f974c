using System.Runtime.InteropServices;

namespace Quendrix.Engine.Text;

/// <summary>ICU knows the writings of the world. It comes with the system and serves the runtime's cultures too.</summary>
internal static class Icu
{
    private const int NewestVersion = 99;
    private const int OldestVersion = 50;

    private static readonly nint Library;
    private static readonly string Suffix = "";

    /// <summary>Linux adds the version to the names of the file and of all functions.</summary>
    static Icu()
    {
        if (OperatingSystem.IsWindows()) NativeLibrary.TryLoad("icu.dll", out Library);
        else if (OperatingSystem.IsMacOS()) NativeLibrary.TryLoad("/usr/lib/libicucore.dylib", out Library);
        else
            for (var version = NewestVersion; version >= OldestVersion && Library == 0; version--)
                if (NativeLibrary.TryLoad($"libicuuc.so.{version}", out Library)) Suffix = $"_{version}";
    }

    /// <returns>The address of a function; zero where the system has no ICU.</returns>
    public static nint Find(string function) =>
        Library != 0 && NativeLibrary.TryGetExport(Library, function + Suffix, out var address) ? address : 0;
}
