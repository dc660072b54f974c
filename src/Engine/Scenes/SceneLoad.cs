namespace Quendrix.Engine.Scenes;

/// <summary>A scene on its way. In the background it waits at <see cref="Held"/> until it may take over.</summary>
public sealed class SceneLoad
{
    public const float Held = 0.9f;

    internal SceneLoad(string name, bool allowed, bool alone)
    {
        SceneName = name;
        IsAllowed = allowed;
        IsAlone = alone;
    }

    public string SceneName { get; }

    public float Progress { get; internal set; }

    /// <summary>Set to let the scene take over, on a later frame.</summary>
    public bool IsAllowed { get; set; }

    /// <summary>Kept nodes go too.</summary>
    internal bool IsAlone { get; }
}
