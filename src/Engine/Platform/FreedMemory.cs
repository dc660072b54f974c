using System.Runtime.InteropServices;

namespace Quendrix.Engine.Platform;

/// <summary>What becomes of memory that drawing needed for a moment.</summary>
internal static partial class FreedMemory
{
    private const int MappingThreshold = -3;
    private const int LargestKept = 128 * 1024;

    /// <summary>
    /// Whatever is larger goes back to the system at once. The usual C library of Linux begins with this threshold, but raises it to the
    /// largest picture that was ever freed, and then keeps twice as much for each thread that paints. Other systems don't.
    /// </summary>
    public static void GiveBack()
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            _ = SetOption(MappingThreshold, LargestKept);
        }
        catch (EntryPointNotFoundException)
        {
            // Another C library, without this habit.
        }
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}
