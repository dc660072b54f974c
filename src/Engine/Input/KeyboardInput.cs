using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;

namespace Quendrix.Engine.Input;

/// <summary>Brings keys and text to the element that has the focus. The window feeds it, or a test.</summary>
public sealed partial class KeyboardInput(Stage stage)
{
    private Element? focused;

    /// <summary>A key that no element wanted.</summary>
    public event Action<KeyPress>? Unclaimed;

    public Element? Focused => focused.OrNull();

    /// <summary>The player moves by keys, so the focus is drawn.</summary>
    public bool ShowsFocus { get; private set; }

    /// <summary>The topmost of those that keep the keys to themselves, as an open popup does.</summary>
    public Element? Scope => stage.Nodes(includeHidden: false).OfType<Element>().Where(static element => element.HoldsFocus)
        .OrderBy(LayerOf).LastOrDefault();

    /// <summary>The element that hears keys first: what lies below an open popup hears none.</summary>
    private Element? Listener => Scope is { } scope && Focused?.IsBelow(scope) != true ? scope : Focused;

    public void Press(KeyPress press)
    {
        if (composed.Length > 0) return; // The input method uses the keys itself.
        takenOver = "";
        var listener = Listener;
        for (Node? node = listener; node is not null; node = node.Parent)
            if (node is IKeyHandler handler && Ask(handler, press)) return;
        if (press.Key == Key.Tab) MoveFocus(press.Shift ? -1 : 1);
        else if (press.Key is Key.Enter or Key.Space && listener is IClickHandler and not ITextHandler) Click(listener);
        else if (press.Key == Key.Enter && listener is ITextHandler) Focus(null);
        else if (!MovesFocus(ArrowKeys.DirectionOf(press.Key))) Unclaimed?.Invoke(press);
    }

    public void Focus(Element? element)
    {
        if (element == focused) return;
        FinishComposing();
        var last = focused;
        focused = element;
        if (last is IFocusable before) Stage.Guard(() => before.FocusChanged(false), last);
        // Whoever lost the focus may have given it to a third one.
        if (element is IFocusable now && element == focused) Stage.Guard(() => now.FocusChanged(true), element);
        stage.Picture.Invalidate();
    }

    /// <summary>Gives the focus to what the player reached by keys, and shows it to him.</summary>
    public void FocusByKeys(Element? element)
    {
        ShowsFocus = true;
        Focus(element);
    }

    internal static bool CanReach(Node? node) => node is IFocusable { CanTakeFocus: true } and Element { AcceptsInput: true };

    internal void FocusByPointer(Element? target)
    {
        FinishComposing();
        ShowsFocus = false;
        Focus(target?.Nearest<IFocusable>() as Element);
    }

    /// <summary>Whoever types into a field that can't be used any more has to stop.</summary>
    internal void EachFrame()
    {
        if (Focused is { AcceptsInput: false } and ITextHandler) Focus(null);
    }

    internal void Forget(Node node)
    {
        if (focused == node) Focus(null);
    }

    private static int LayerOf(Element element)
    {
        for (var above = element; above is not null; above = above.ParentElement)
            if (above.Order is { } order) return order;
        return int.MinValue;
    }

    private static bool Ask(IKeyHandler handler, KeyPress press)
    {
        var handled = false;
        Stage.Guard(() => handled = handler.KeyPressed(press), (Node)handler);
        return handled;
    }

    /// <summary>All that keys can reach now.</summary>
    private List<Element> FindStops() =>
        [.. (Scope?.Descendants(includeHidden: false) ?? stage.Nodes(includeHidden: false)).Where(CanReach).Cast<Element>()];

    /// <summary>Whoever goes by keys gets from one thing to the next as the eye does.</summary>
    private bool MovesFocus(Vector2 way)
    {
        if (way == Vector2.Zero || !ShowsFocus || Focused is not { IsShown: true } from || from is ITextHandler) return false;
        if (ArrowKeys.Next(FindStops(), from, way) is not { } next) return false;
        FocusByKeys(next);
        return true;
    }

    private void MoveFocus(int step)
    {
        var stops = FindStops();
        if (stops.Count == 0) return;
        var index = Focused is null ? -1 : stops.IndexOf(Focused);
        FocusByKeys(stops[index < 0 ? (step > 0 ? 0 : stops.Count - 1) : (index + step + stops.Count) % stops.Count]);
    }

    private void Click(Element element)
    {
        if (!element.AcceptsInput) return;
        var middle = stage.Pointer.ToScreen(element.WorldRect.Center);
        var click = new PointerEvent
        {
            Position = middle, PressPosition = middle, WorldPosition = element.WorldRect.Center, Target = element,
        };
        Stage.Guard(() => ((IClickHandler)element).Clicked(click), element);
    }
}
