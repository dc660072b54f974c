using Quendrix.Engine;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Debug;

/// <summary>What gets the pointer's presses, and in what it stands. Tests find elements by the same names.</summary>
internal sealed class PointerInfo : Panel, IEachFrame, IOneOfAKind
{
    private const int Steps = 5;

    private readonly Label text = new() { Style = Lettering.Note with { Color = Ink.White } };
    private Element? last;

    private PointerInfo()
    {
        (Place, Order, IgnoresPointer, Fill) = (Place.Top(44), 40, true, Surface.Deep);
        Flow = new RowFlow { Padding = new Insets(16, 6), Vertical = Align.Center };
        Add(text);
    }

    public static void Toggle()
    {
        if (Engine.Stage.Current.The<PointerInfo>() is { } shown) shown.Destroy();
        else Engine.Stage.Current.Kept.Add(new PointerInfo());
    }

    public void EachFrame(float seconds)
    {
        var target = Stage!.Pointer.Target;
        if (target == last && text.Text.Length > 0) return;
        last = target;
        var path = new List<string>();
        for (var element = target; element is not null && path.Count < Steps; element = element.Parent as Element) path.Add(NameOf(element));
        text.Text = path.Count == 0 ? "Nothing gets the pointer here." : string.Join("  <  ", path);
    }

    private static string NameOf(Element element)
    {
        var type = element.GetType().Name;
        return string.IsNullOrEmpty(element.Name) || element.Name == type ? type : $"{type} \"{element.Name}\"";
    }
}
