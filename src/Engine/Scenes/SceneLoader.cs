namespace Quendrix.Engine.Scenes;

/// <summary>Knows the scenes by name and changes between them at the start of a frame.</summary>
public sealed class SceneLoader(Stage stage)
{
    private readonly Dictionary<string, Func<Scene>> factories = [];
    private (string Name, bool IsAlone)? next;

    public Scene? Active { get; private set; }

    public string ActiveName => Active?.Name ?? "";

    public void Register(string name, Func<Scene> create) => factories[name] = create;

    /// <summary>The scene takes over at the start of the next frame. Of several that are asked for the last one does.</summary>
    public void Load(string name) => Request(name, isAlone: false);

    /// <summary>Like <see cref="Load"/>, but the nodes that outlive scenes go too, as if the program had just begun.</summary>
    public void LoadAlone(string name) => Request(name, isAlone: true);

    internal void EachFrame()
    {
        if (next is not { } wanted) return;
        next = null;
        // The old scene is taken down first, so that it can't clear what the new one sets up.
        Active?.Destroy();
        if (wanted.IsAlone) stage.Kept.DestroyChildren();
        stage.TakeDown();
        Active = factories[wanted.Name]();
        Active.Name = wanted.Name;
        Active.JoinAsRoot(stage);
    }

    private void Request(string name, bool isAlone)
    {
        if (!factories.ContainsKey(name)) throw new ArgumentException($"There is no scene named {name}.", nameof(name));
        next = (name, isAlone);
    }
}
