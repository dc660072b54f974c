using System.Runtime.InteropServices;
using SkiaSharp;

namespace Quendrix.Engine.Text;

/// <summary>Finds a font of the system that has a character. On Linux our Skia can't search, so fontconfig is asked.</summary>
internal static partial class SystemFonts
{
    private const string Fontconfig = "libfontconfig.so.1";
    private const int FirstEmoji = 0x1F000;

    private static readonly Lazy<nint> Configuration = new(FcInitLoadConfigAndFonts);

    public static SKTypeface? FaceWith(int codepoint)
    {
        if (!OperatingSystem.IsLinux()) return SKFontManager.Default.MatchCharacter(codepoint);
        return FileWith(codepoint) is { } file ? SKTypeface.FromFile(file.Path, file.Index) : null;
    }

    private static (string Path, int Index)? FileWith(int codepoint)
    {
        try
        {
            return Ask($"{(codepoint >= FirstEmoji ? "emoji" : "")}:charset={codepoint:x}");
        }
        catch (DllNotFoundException)
        {
            return null;
        }
    }

    private static (string Path, int Index)? Ask(string wish)
    {
        var pattern = FcNameParse(wish);
        FcConfigSubstitute(Configuration.Value, pattern, 0);
        FcDefaultSubstitute(pattern);
        var match = FcFontMatch(Configuration.Value, pattern, out _);
        FcPatternDestroy(pattern);
        if (match == 0) return null;
        var path = FcPatternGetString(match, "file", 0, out var file) == 0 ? Marshal.PtrToStringUTF8(file) : null;
        if (FcPatternGetInteger(match, "index", 0, out var index) != 0) index = 0;
        FcPatternDestroy(match);
        return path is null ? null : (path, index);
    }

    [LibraryImport(Fontconfig)]
    private static partial nint FcInitLoadConfigAndFonts();

    [LibraryImport(Fontconfig, StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint FcNameParse(string name);

    [LibraryImport(Fontconfig)]
    private static partial int FcConfigSubstitute(nint configuration, nint pattern, int kind);

    [LibraryImport(Fontconfig)]
    private static partial void FcDefaultSubstitute(nint pattern);

    [LibraryImport(Fontconfig)]
    private static partial nint FcFontMatch(nint configuration, nint pattern, out int result);

    [LibraryImport(Fontconfig, StringMarshalling = StringMarshalling.Utf8)]
    private static partial int FcPatternGetString(nint pattern, string property, int n, out nint value);

    [LibraryImport(Fontconfig, StringMarshalling = StringMarshalling.Utf8)]
    private static partial int FcPatternGetInteger(nint pattern, string property, int n, out int value);

    [LibraryImport(Fontconfig)]
    private static partial void FcPatternDestroy(nint pattern);
}
