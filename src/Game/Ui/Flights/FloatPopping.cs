using Quendrix.Engine.Layout;
using static Quendrix.Game.Ui.UIManager;

namespace Quendrix.Game.Ui.Flights;

/// <summary>
/// Lets one icon pop up from a place, alone or with a name and a number, and perhaps fly on. Each call tells how long that takes.
/// </summary>
public sealed class FloatPopping : Element
{
    private const float popTime = 0.6f;
    private const float fadeTime = 0.2f;
    private const float flyTime = 1;

    public FloatPopping() => Place = Place.Fill;

    public float SpawnFromObject(Element target, IconType type, string name = "", string number = "")
    {
        Add(new PopObject(type, name, number)).Pop(target, popTime);
        return popTime;
    }

    public float SpawnObject(Element spawnFromObject, Element spawnToObject, IconType type, string name = "", string number = "")
    {
        Add(new PopObject(type, name, number)).PopAndFly(spawnFromObject, spawnToObject, popTime, fadeTime, flyTime);
        return popTime + fadeTime + flyTime;
    }
}
