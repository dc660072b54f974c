using Quendrix.Engine.Layout;

namespace Quendrix.Engine.Scenes;

/// <summary>A full screen of the game. One is active at a time; loading the next destroys all that isn't kept.</summary>
public class Scene : Element
{
    public Scene() => Place = Place.Fill;
}
