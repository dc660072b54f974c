namespace Quendrix.Engine.Platform;

/// <summary>The read-only files that came with the program.</summary>
public sealed record AssetFolder(string Root)
{
    /// <summary>The folder "assets" beside the program.</summary>
    public static AssetFolder BesideProgram { get; } = new(Path.Combine(AppContext.BaseDirectory, "assets"));

    public string PathOf(string name) => Path.Combine(Root, name);

    public bool Has(string name) => File.Exists(PathOf(name));

    public string ReadText(string name) => File.ReadAllText(PathOf(name));
}
