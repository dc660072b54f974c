using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Live;

/// <summary>A golden edge around a button that comes and goes, so that nobody overlooks it.</summary>
internal sealed class Glow : Panel
{
    private const float Seconds = MathF.PI / 2;

    public Glow(Corners radius)
    {
        (Place, InFlow, IgnoresPointer) = (Place.Fill, false, true);
        (Radius, BorderColor, BorderWidth) = (radius, Ink.Gold, 5);
    }

    protected override void OnShown()
    {
        base.OnShown();
        Pulse();
    }

    private void Pulse() => Animate(Seconds, progress => Opacity = MathF.Sin(progress * MathF.PI), EaseType.linear, property: nameof(Pulse), end: () =>
    {
        if (IsShown) Pulse();
    });
}
