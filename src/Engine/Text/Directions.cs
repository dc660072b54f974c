using HarfBuzzSharp;

namespace Quendrix.Engine.Text;

/// <summary>
/// Which parts of a mixed text run from right to left. The text as a whole runs from left to right, as the game's pages do.
/// </summary>
internal static unsafe class Directions
{
    private static readonly delegate* unmanaged[Cdecl]<nint> Open = (delegate* unmanaged[Cdecl]<nint>)Icu.Find("ubidi_open");

    private static readonly delegate* unmanaged[Cdecl]<nint, char*, int, byte, byte*, int*, void> Read =
        (delegate* unmanaged[Cdecl]<nint, char*, int, byte, byte*, int*, void>)Icu.Find("ubidi_setPara");

    private static readonly delegate* unmanaged[Cdecl]<nint, int*, byte*> GetLevels =
        (delegate* unmanaged[Cdecl]<nint, int*, byte*>)Icu.Find("ubidi_getLevels");

    private static readonly delegate* unmanaged[Cdecl]<nint, void> Close = (delegate* unmanaged[Cdecl]<nint, void>)Icu.Find("ubidi_close");

    /// <returns>For each place in the text a level: odd ones run from right to left, and higher ones lie within lower ones.</returns>
    public static byte[] LevelsIn(string text)
    {
        if (Open is null) return [.. text.Select(LevelAlone)];
        var (levels, status) = (new byte[text.Length], 0);
        if (text.Length == 0) return levels;
        fixed (char* start = text)
        {
            var reader = Open();
            Read(reader, start, text.Length, 0, null, &status);
            new ReadOnlySpan<byte>(GetLevels(reader, &status), status > 0 ? 0 : text.Length).CopyTo(levels);
            Close(reader);
        }
        return levels;
    }

    private static byte LevelAlone(char unit) =>
        (byte)(UnicodeFunctions.Default.GetScript(unit).HorizontalDirection == Direction.RightToLeft ? 1 : 0);
}
