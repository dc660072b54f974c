using Quendrix.Engine;
using Quendrix.Engine.Nodes;

namespace Quendrix.Game.Core;

/// <summary>A manager of which there is one while the game runs. It is made when someone first asks for it and outlives scenes.</summary>
public abstract class Singleton<T> : Node where T : Singleton<T>, new()
{
    private static T? instance;

    public static T Instance => Present ?? Stage.Current.Kept.Add(new T());

    public static bool HasInstance => Present is not null;

    /// <summary>One that was destroyed, or belongs to a game that has ended, counts as none.</summary>
    private static T? Present => instance is { IsDestroyed: false } present && present.Stage == Stage.Current ? present : null;

    /// <summary>A second one destroys itself, so that the first keeps its state.</summary>
    protected override void OnCreated()
    {
        if (Present is null) instance = (T)this;
        else if (instance != this) Destroy();
    }

    protected override void OnDestroyed()
    {
        if (instance == this) instance = null;
    }
}
