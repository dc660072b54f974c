using System.Runtime.InteropServices;

namespace Quendrix.Engine.Text;

/// <summary>Word and line boundaries from ICU, which comes with the system and serves the runtime's cultures too.</summary>
internal static unsafe class Boundaries
{
    private const int NewestVersion = 99;
    private const int OldestVersion = 50;

    private static readonly delegate* unmanaged[Cdecl]<Kind, byte*, char*, int, int*, nint> Open;
    private static readonly delegate* unmanaged[Cdecl]<nint, int> Next;
    private static readonly delegate* unmanaged[Cdecl]<nint, void> Close;

    static Boundaries()
    {
        if (!TryLoad(out var library, out var suffix)) return;
        if (!NativeLibrary.TryGetExport(library, "ubrk_open" + suffix, out var open)) return;
        Open = (delegate* unmanaged[Cdecl]<Kind, byte*, char*, int, int*, nint>)open;
        Next = (delegate* unmanaged[Cdecl]<nint, int>)NativeLibrary.GetExport(library, "ubrk_next" + suffix);
        Close = (delegate* unmanaged[Cdecl]<nint, void>)NativeLibrary.GetExport(library, "ubrk_close" + suffix);
    }

    /// <summary>The numbers are ICU's.</summary>
    public enum Kind
    {
        Word = 1,
        Line = 2,
    }

    /// <returns>Where each word or each unbreakable part ends; null where the system has no ICU.</returns>
    public static List<int>? Find(string text, Kind kind)
    {
        if (Open is null) return null;
        var (found, status) = (new List<int>(), 0);
        fixed (char* start = text)
        {
            var iterator = Open(kind, null, start, text.Length, &status);
            if (status > 0) return null;
            for (var end = Next(iterator); end >= 0; end = Next(iterator)) found.Add(end);
            Close(iterator);
        }
        return found;
    }

    /// <summary>Linux adds ICU's version to the names of the file and of all functions.</summary>
    private static bool TryLoad(out nint library, out string suffix)
    {
        suffix = "";
        if (OperatingSystem.IsWindows()) return NativeLibrary.TryLoad("icu.dll", out library);
        if (OperatingSystem.IsMacOS()) return NativeLibrary.TryLoad("libicucore.dylib", out library);
        for (var version = NewestVersion; version >= OldestVersion; version--)
        {
            suffix = $"_{version}";
            if (NativeLibrary.TryLoad($"libicuuc.so.{version}", out library)) return true;
        }
        library = 0;
        return false;
    }
}
