using System.Diagnostics.CodeAnalysis;
using Quendrix.Engine;
using Quendrix.Engine.Platform;
using Quendrix.Game.Core.Saves;

namespace Quendrix.Game.Core;

/// <summary>Keeps small records in files, one to a file. A failure is logged and told by the result.</summary>
public static class SaveHelper
{
    public static bool IsFileExist(string fullFilePath) => File.Exists(fullFilePath);

    public static bool TrySave(string folderPath, string fullFilePath, object toSerialize)
    {
        if (!TryCheckOrCreateFolder(folderPath)) return false;
        return Try(nameof(TrySave), () =>
        {
            SafeFile.Write(fullFilePath, RecordWriter.Write(toSerialize));
            Log.Info($"SaveHelper: Finish TrySave file: {fullFilePath}");
        });
    }

    /// <summary>Reads a record of just the type asked for. A damaged file or one that holds something else is a failure.</summary>
    public static bool TryLoad<T>(string fullFilePath, [NotNullWhen(true)] out T? loadedData) where T : class
    {
        T? loaded = null;
        if (HasFile(fullFilePath, nameof(TryLoad)))
            Try(nameof(TryLoad), () =>
            {
                using var file = File.OpenRead(fullFilePath);
                loaded = RecordReader.Read<T>(file);
                Log.Info($"SaveHelper: Finish TryLoad file: {fullFilePath}");
            });
        loadedData = loaded;
        return loaded is not null;
    }

    public static bool TryDelete(string fullFilePath) => HasFile(fullFilePath, nameof(TryDelete)) && Try(nameof(TryDelete), () =>
    {
        File.Delete(fullFilePath);
        Log.Info($"SaveHelper: Finish TryDelete: {fullFilePath}");
    });

    public static bool TryCheckOrCreateFolder(string folderPath) =>
        Try(nameof(TryCheckOrCreateFolder), () => Directory.CreateDirectory(folderPath));

    /// <summary>Empties a folder and leaves it there. False when there is none.</summary>
    public static bool DeleteAllFileFromPath(string path) => Directory.Exists(path) && Try(nameof(DeleteAllFileFromPath), () =>
    {
        foreach (var file in Directory.GetFiles(path)) File.Delete(file);
        foreach (var folder in Directory.GetDirectories(path)) Directory.Delete(folder, recursive: true);
    });

    private static bool HasFile(string fullFilePath, string operation)
    {
        if (File.Exists(fullFilePath)) return true;
        Log.Warning($"SaveHelper: save data file does not exist, unable to {operation} file.");
        return false;
    }

    private static bool Try(string operation, Action action)
    {
        try
        {
            action();
            return true;
        }
        catch (Exception exception)
        {
            Log.Error($"SaveHelper: fail to {operation}. Exception: {exception}");
            return false;
        }
    }
}
