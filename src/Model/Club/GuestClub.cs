namespace Quendrix.Model.Club;

/// <summary>Clubs that only come to play cups are stored nowhere, so nothing more can be asked of them. Their ids tell.</summary>
public static class GuestClub
{
    private const int MarkLength = 4;

    /// <summary>Makes an id that is known as a guest's.</summary>
    public static Guid Mark(Guid id)
    {
        var bytes = id.ToByteArray();
        bytes.AsSpan(0, MarkLength).Clear();
        return new Guid(bytes);
    }

    public static bool Is(Guid id) => id.ToByteArray().AsSpan(0, MarkLength).IndexOfAnyExcept((byte)0) < 0;
}
