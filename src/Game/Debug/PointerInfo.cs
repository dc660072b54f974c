using Quendrix.Engine.Layout;

namespace Quendrix.Game.Debug;

/// <summary>What gets the pointer's presses, and in what it stands. Tests find elements by the same names.</summary>
internal sealed class PointerInfo : InfoLine
{
    private const int Steps = 5;

    private Element? last;

    public PointerInfo() => Place = Place.Top(44);

    public override void EachFrame(float seconds)
    {
        var target = Stage!.Pointer.Target;
        if (target == last && Text.Length > 0) return;
        last = target;
        var path = new List<string>();
        for (var element = target; element is not null && path.Count < Steps; element = element.Parent as Element)
            path.Add(NameOf(element));
        Text = path.Count == 0 ? "Nothing gets the pointer here." : string.Join("  <  ", path);
    }

    private static string NameOf(Element element)
    {
        var type = element.GetType().Name;
        return string.IsNullOrEmpty(element.Name) || element.Name == type ? type : $"{type} \"{element.Name}\"";
    }
}
