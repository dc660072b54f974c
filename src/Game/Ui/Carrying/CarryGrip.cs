using Quendrix.Engine.Drawing;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Ui.Carrying;

/// <summary>The part of a <see cref="CarrySpot"/> in a list by which it is carried at once: pulled elsewhere, the list scrolls.</summary>
public sealed class CarryGrip : Image
{
    public CarryGrip()
    {
        Name = "grip";
        SpriteName = "grip";
        Tint = Ink.Faint;
        InFlow = false;
        CatchesPointer = true;
    }
}
