using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;

namespace Quendrix.Game.Ui.Motion;

/// <summary>Turns a card over, so that its other side can be seen.</summary>
public static class CardFlip
{
    private const float Seconds = 0.25f;

    public static Tween Flip(Element card, Element front, Element back)
    {
        var isTurned = false;
        return card.Animate(Seconds, progress =>
        {
            if (progress >= 0.5f && !isTurned) (isTurned, front.Active, back.Active) = (true, back.Active, front.Active);
            card.Scale = new(MathF.Abs(2 * progress - 1), 1);
        }, property: nameof(Flip));
    }
}
