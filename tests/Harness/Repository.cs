namespace Quendrix.Harness;

/// <summary>Where things are in the working copy that the tests run from.</summary>
public static class Repository
{
    public static string Root { get; } = FindRoot();

    public static string Pictures { get; } = Path.Combine(Root, "artifacts", "pictures");

    private static string FindRoot()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
            if (File.Exists(Path.Combine(folder.FullName, "Quendrix.slnx"))) return folder.FullName;
        return Environment.CurrentDirectory;
    }
}
