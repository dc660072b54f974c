using System.Numerics;
using Quendrix.Engine;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;

namespace Quendrix.Harness;

/// <summary>What a person sees on a stage, and what the pointer would reach there.</summary>
internal sealed class Sight(Stage stage)
{
    private const float FaintestOpacity = 0.05f;

    /// <summary>Texts further apart than this in height stand on different lines of <see cref="Describe()"/>.</summary>
    private const float LineHeight = 16;

    public IEnumerable<Element> Elements =>
        stage.Nodes(includeHidden: false).OfType<Element>().Where(element => VisiblePart(element) is not null);

    public IEnumerable<Element> Texts => Elements.Where(static element => element.Painted && TextOf(element) != "");

    /// <summary>
    /// What a text or name can mean, the best guess first: the whole text, then the name, then a part of a text.
    /// </summary>
    public IEnumerable<Element[]> Meanings(string what, string? within)
    {
        var elements = Elements.Where(element => IsWithin(element, within)).ToArray();
        var texts = elements.Intersect(Texts).ToArray();
        yield return texts.Where(element => TextOf(element) == what).ToArray();
        yield return elements.Where(element => element.Name == what).ToArray();
        yield return texts.Where(element => TextOf(element).Contains(what, StringComparison.Ordinal)).ToArray();
    }

    /// <summary>Describes what has this text or name but is hidden, cut off or outside the window.</summary>
    public IEnumerable<string> Unseen(string what) => stage.Nodes().OfType<Element>()
        .Where(element => (element.Name == what || TextOf(element) == what) && !(element.IsShown && VisiblePart(element) is not null))
        .Select(element => $"{Describe(element)} is {(element.IsShown ? "out of view" : "hidden")}.");

    /// <summary>The rectangle in world space that isn't hidden, cut off or outside the window.</summary>
    public Rect? VisiblePart(Element element)
    {
        var screen = stage.CanvasSize;
        var part = element.WorldRect.Common(new Rect(-screen.X / 2, -screen.Y / 2, screen.X, screen.Y));
        for (var above = element; above is not null; above = above.Order is null ? above.ParentElement : null)
        {
            if (above.Opacity < FaintestOpacity) return null;
            if (above.ClipsChildren && above != element) part = part.Common(above.WorldRect);
        }
        return part is { Width: >= 1, Height: >= 1 } ? part : null;
    }

    /// <summary>Null when the pointer reaches the element; else what keeps it away.</summary>
    public string? Obstacle(Element element)
    {
        if (element.OrNull()?.IsShown != true || VisiblePart(element) is not { } part) return "it can't be seen";
        var hit = stage.Pointer.ElementAt(stage.Pointer.ToScreen(part.Center));
        if (hit is null || hit.IsBelow(element) || element.IsBelow(hit)) return null;
        return ReceiverOf(hit) is { } receiver && receiver == ReceiverOf(element) && !IsPassedThrough(element, receiver)
            ? null
            : $"it is covered by {Describe(hit)}";
    }

    public static string TextOf(Element element) => (element as IShowsText)?.ShownText ?? "";

    /// <summary>The element that takes a press here: this one or one above it.</summary>
    public static Element? ReceiverOf(Element element)
    {
        for (Node? node = element; node is not null; node = node.Parent)
            if (node is Element and (IClickHandler or IPressHandler or IDragHandler)) return (Element)node;
        return null;
    }

    /// <summary>Everything that can be read, line by line, and the names of what can be pressed but has no text.</summary>
    public string Describe()
    {
        var lines = new List<List<Element>>();
        foreach (var text in Texts.OrderByDescending(static element => element.WorldRect.Center.Y))
        {
            if (lines.Count == 0 || lines[^1][0].WorldRect.Center.Y - text.WorldRect.Center.Y > LineHeight) lines.Add([]);
            lines[^1].Add(text);
        }
        var read = lines.Select(static line => "  " + string.Join(" | ", line.OrderBy(static text => text.WorldRect.X).Select(TextOf)));
        var silent = Elements.Where(static element => element is IClickHandler or IPressHandler && !element.All<IShowsText>().Any());
        return $"The screen shows:\n{string.Join('\n', read)}\n  without a text: "
            + string.Join(", ", silent.Select(static element => element.Name).Distinct());
    }

    /// <summary>As in: Button "Save" at 400, 300.</summary>
    public string Describe(Element element)
    {
        var text = TextOf(element) is { Length: > 0 } own ? own : element.All<IShowsText>().FirstOrDefault()?.ShownText;
        var kind = element.GetType().Name;
        var name = element.Name == kind ? kind : $"{kind} {element.Name}";
        var place = Paper((VisiblePart(element) ?? element.WorldRect).Center);
        return $"{name}{(text is null ? "" : $" \"{text}\"")} at {place.X:0}, {place.Y:0}";
    }

    /// <summary>From a place measured from the upper left corner with y down, as in a picture 1080 high.</summary>
    public Vector2 World(Vector2 paper) => new(paper.X - stage.CanvasSize.X / 2, stage.CanvasSize.Y / 2 - paper.Y);

    private Vector2 Paper(Vector2 world) => new(world.X + stage.CanvasSize.X / 2, stage.CanvasSize.Y / 2 - world.Y);

    /// <summary>Something between the two lets the pointer through to what lies below, as a popup does that has only just opened.</summary>
    private static bool IsPassedThrough(Element element, Element receiver)
    {
        for (var above = element.ParentElement; above is not null && above != receiver; above = above.ParentElement)
            if (above.IgnoresPointer) return true;
        return false;
    }

    private static bool IsWithin(Element element, string? name)
    {
        for (Node? node = element; node is not null && name is not null; node = node.Parent)
            if (node.Name == name) return true;
        return name is null;
    }
}
