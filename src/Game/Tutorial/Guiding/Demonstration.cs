using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Carrying;

namespace Quendrix.Game.Tutorial.Guiding;

/// <summary>Does what the hand shows, for those who play by keys.</summary>
internal static class Demonstration
{
    private const float CarrySeconds = 0.45f;

    /// <param name="lit">One thing to press, or two to carry something between.</param>
    public static void Do(Element[] lit)
    {
        if (lit is [CarrySpot from, CarrySpot to]) Carry(from, to);
        else if (lit[0] is Button button) button.Click();
        else if (lit[0] is IClickHandler clickable) clickable.Clicked(ClickOn(lit[0]));
        else lit[0].First<Button>()?.Click();
    }

    private static PointerEvent ClickOn(Element element)
    {
        var (world, screen) = (element.WorldRect.Center, element.Stage!.Pointer.ToScreen(element.WorldRect.Center));
        return new PointerEvent { Position = screen, PressPosition = screen, WorldPosition = world, Target = element };
    }

    private static void Carry(CarrySpot from, CarrySpot to)
    {
        if (from.Nearest<CarryArea>() is not { IsCarrying: false } area) return;
        area.PickUp(from, isByKeys: true);
        area.After(CarrySeconds, () => area.PutDown(to.OrNull()));
    }
}
