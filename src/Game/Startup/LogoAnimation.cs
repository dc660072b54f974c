using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Game.Ui.Scenes;
using SkiaSharp;

namespace Quendrix.Game.Startup;

/// <summary>The logo rises out of the dark, and then the dark lifts.</summary>
public sealed class LogoAnimation : Element
{
    private const float Lowest = 50;
    private const float Rise = 69;

    private readonly Panel background = new() { Place = Place.Fill, Fill = SKColors.Black };
    private readonly Logo logo = new() { Opacity = 0 };
    private Tween? last;

    public LogoAnimation()
    {
        Place = Place.Fill;
        IgnoresPointer = true;
        Children = [background, logo];
    }

    public void StartAnimLogo(float startTime, float waitTime, float endTime, Action end)
    {
        Animate(startTime, FadeAnim, EaseType.easeInExpo);
        last = Animate(endTime, progress => background.Opacity = 1 - progress, EaseType.easeInOutExpo, delay: startTime + waitTime, end: end);
    }

    public void Skip() => last?.Complete();

    private void FadeAnim(float progress)
    {
        logo.Opacity = progress;
        logo.Position = logo.Position with { Y = Lowest + Rise * progress };
    }
}
