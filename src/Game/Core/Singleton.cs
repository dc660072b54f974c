using Quendrix.Engine;
using Quendrix.Engine.Nodes;

namespace Quendrix.Game.Core;

/// <summary>A manager of which there is one while the game runs. It is made when someone first asks for it and outlives scenes.</summary>
public abstract class Singleton<T> : Node, IOneOfAKind where T : Singleton<T>, new()
{
    public static T Instance => Stage.Current.The<T>() ?? Stage.Current.Kept.Add(new T());

    public static bool HasInstance => Stage.Current?.The<T>() is not null;

    /// <summary>A second one destroys itself, so that the first keeps its state.</summary>
    protected override void OnCreated()
    {
        if (Instance != this) Destroy();
    }
}
