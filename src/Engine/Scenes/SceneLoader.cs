namespace Quendrix.Engine.Scenes;

/// <summary>Knows the scenes by name and changes between them at the start of a frame.</summary>
public sealed class SceneLoader(Stage stage)
{
    private readonly Dictionary<string, Func<Scene>> factories = [];
    private SceneLoad? pending;

    public Scene? Active { get; private set; }

    public string ActiveName => Active?.Name ?? "";

    public void Register(string name, Func<Scene> create) => factories[name] = create;

    /// <summary>The scene takes over at the start of the next frame.</summary>
    public SceneLoad Load(string name) => Request(name, allowed: true);

    /// <summary>The scene waits until <see cref="SceneLoad.IsAllowed"/> is set.</summary>
    public SceneLoad LoadInBackground(string name) => Request(name, allowed: false);

    /// <summary>Like <see cref="Load"/>, but the nodes that outlive scenes go too, as if the program had just begun.</summary>
    public SceneLoad LoadAlone(string name) => Request(name, allowed: true, alone: true);

    internal void EachFrame()
    {
        if (pending is not { } load) return;
        if (load.Progress < SceneLoad.Held && !load.IsAllowed) load.Progress = SceneLoad.Held;
        else if (load.IsAllowed) TakeOver(load);
    }

    private SceneLoad Request(string name, bool allowed, bool alone = false)
    {
        if (!factories.ContainsKey(name)) throw new ArgumentException($"There is no scene named {name}.", nameof(name));
        return pending = new SceneLoad(name, allowed, alone);
    }

    private void TakeOver(SceneLoad load)
    {
        pending = null;
        // The old scene is taken down first, so that it can't clear what the new one sets up.
        Active?.Destroy();
        if (load.IsAlone) stage.Kept.DestroyChildren();
        stage.TakeDown();
        var scene = factories[load.SceneName]();
        scene.Name = load.SceneName;
        Active = scene;
        scene.JoinAsRoot(stage);
        load.Progress = 1;
    }
}
