using System.Runtime.InteropServices;

namespace Quendrix.Server.Transport;

/// <summary>
/// Files and connections that the system still allows this program. One that has no more left to open can't go on: not even its memory
/// grows then.
/// </summary>
internal static class OpenFiles
{
    /// <summary>Opened by and by: libraries, the database, sheets.</summary>
    private const int Own = 192;

    private const int OnLinux = 7;
    private const int OnMac = 8;

    /// <returns>Those that connections may take.</returns>
    public static int CountLeft()
    {
        // Windows has no such limit.
        if (OperatingSystem.IsWindows()) return int.MaxValue;
        if (getrlimit(OperatingSystem.IsMacOS() ? OnMac : OnLinux, out var limit) != 0) return int.MaxValue;
        return (int)Math.Min(limit.Now, int.MaxValue) - Directory.GetFileSystemEntries("/dev/fd").Length - Own;
    }

    [DllImport("libc")]
    private static extern int getrlimit(int resource, out Limit limit);

    [StructLayout(LayoutKind.Sequential)]
    private readonly struct Limit
    {
        public readonly ulong Now;
        public readonly ulong Most;
    }
}
