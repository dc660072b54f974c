namespace Quendrix.Harness;

/// <summary>Where things are in the working copy that the tests run from.</summary>
public static class Repository
{
    public static string Root { get; } = FindRoot();

    public static string Pictures { get; } = Path.Combine(Root, "artifacts", "pictures");

    /// <summary>The code below a folder, by the path of its file from there.</summary>
    public static Dictionary<string, string> Code(string folder)
    {
        var top = Path.Combine(Root, folder);
        return Directory.EnumerateFiles(top, "*.cs", SearchOption.AllDirectories)
            .Select(file => Path.GetRelativePath(top, file).Replace('\\', '/'))
            .Where(static file => !file.Split('/').Any(static part => part is "obj" or "bin"))
            .ToDictionary(static file => file, file => File.ReadAllText(Path.Combine(top, file)));
    }

    private static string FindRoot()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
            if (File.Exists(Path.Combine(folder.FullName, "Quendrix.slnx"))) return folder.FullName;
        return Environment.CurrentDirectory;
    }
}
