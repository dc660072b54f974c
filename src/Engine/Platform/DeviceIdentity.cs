using System.Text;

namespace Quendrix.Engine.Platform;

/// <summary>The random id that this device signs in with, in a file of its own so that other settings can be deleted.</summary>
internal static class DeviceIdentity
{
    public static string Open(string folder)
    {
        var id = ReadOrMake(folder);
        Log.Conceal(id);
        return id;
    }

    private static string ReadOrMake(string folder)
    {
        var path = Path.Combine(folder, "device");
        if (File.Exists(path))
        {
            if (Guid.TryParse(File.ReadAllText(path), out var known)) return known.ToString();
            Log.Warning($"The device's identity is damaged, so it gets a new one. The old file is {SafeFile.SetAside(path)}.");
        }
        var fresh = Guid.NewGuid().ToString();
        SafeFile.Write(path, Encoding.ASCII.GetBytes(fresh));
        return fresh;
    }
}
