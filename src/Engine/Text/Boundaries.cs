namespace Quendrix.Engine.Text;

/// <summary>Where words end, and where lines may.</summary>
internal static unsafe class Boundaries
{
    private static readonly delegate* unmanaged[Cdecl]<Kind, byte*, char*, int, int*, nint> Open =
        (delegate* unmanaged[Cdecl]<Kind, byte*, char*, int, int*, nint>)Icu.Find("ubrk_open");

    private static readonly delegate* unmanaged[Cdecl]<nint, int> Next = (delegate* unmanaged[Cdecl]<nint, int>)Icu.Find("ubrk_next");
    private static readonly delegate* unmanaged[Cdecl]<nint, void> Close = (delegate* unmanaged[Cdecl]<nint, void>)Icu.Find("ubrk_close");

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
}
