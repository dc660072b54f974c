using System.Numerics;
using Quendrix.Engine.Input;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;

namespace Quendrix.Game.Ui.Style;

/// <summary>A picture that can be pressed. It has no area that could light up, so it grows below the pointer.</summary>
public abstract class PictureButton : Button
{
    private const float HoveredScale = 1.08f;
    private const float GrowSeconds = 0.12f;

    protected abstract Element Picture { get; }

    public override void PointerEntered(PointerEvent pointer) => GrowTo(CatchesPointer ? HoveredScale : 1);

    public override void PointerExited(PointerEvent pointer) => GrowTo(1);

    protected override void OnHidden()
    {
        StopTweens(nameof(GrowTo));
        Picture.Scale = Vector2.One;
        base.OnHidden();
    }

    private void GrowTo(float scale)
    {
        var start = Picture.Scale.X;
        Animate(GrowSeconds, progress => Picture.Scale = new Vector2(float.Lerp(start, scale, progress)), property: nameof(GrowTo));
    }
}
