using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Input;
using SkiaSharp;

namespace Quendrix.Engine.Widgets;

/// <summary>
/// Something to be pressed or set. It shows whether the pointer is on it, whether it is held, and whether it can be used now;
/// the rest of its looks are a panel's.
/// </summary>
public abstract class Control : Panel, IHoverHandler, IPressHandler, IFocusable
{
    private const float GlowSeconds = 0.12f;
    private const float UnusableOpacity = 0.45f;

    private bool isHovered;
    private bool isPressed;
    private float hoverGlow;
    private float pressGlow;

    /// <summary>The name of the sound that it makes; empty for none.</summary>
    public string Sound { get; set; } = "click";

    protected internal override float ShownOpacity => AcceptsInput ? Opacity : Opacity * UnusableOpacity;

    /// <summary>What the pointer passes through isn't reached by keys either.</summary>
    public virtual bool CanTakeFocus => CatchesPointer;

    public virtual void PointerEntered(PointerEvent pointer)
    {
        isHovered = true;
        Glow();
    }

    public virtual void PointerExited(PointerEvent pointer)
    {
        isHovered = false;
        Glow();
    }

    public virtual void Pressed(PointerEvent pointer)
    {
        isPressed = true;
        Glow();
    }

    public virtual void Released(PointerEvent pointer)
    {
        isPressed = false;
        Glow();
    }

    public virtual void FocusChanged(bool focused)
    {
        if (focused && Stage!.Keyboard.ShowsFocus) Parent?.Nearest<ScrollView>()?.Show(this);
    }

    protected override void OnHidden()
    {
        (isHovered, isPressed, hoverGlow, pressGlow) = (false, false, 0, 0);
        StopTweens(nameof(Glow));
        base.OnHidden();
    }

    protected void MakeSound()
    {
        if (Sound.Length > 0) Stage?.PlaySound?.Invoke(Sound);
    }

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        base.Draw(canvas, size);
        DrawGlow(canvas, Look, new SKRect(0, 0, size.X, size.Y));
    }

    /// <summary>Lays light over what the pointer is on, and shade over what is light already or held.</summary>
    protected void DrawGlow(SKCanvas canvas, PanelLook look, SKRect rect)
    {
        if (hoverGlow <= 0 && pressGlow <= 0 || !AcceptsInput) return;
        var isLight = IsLight(look);
        look.DrawOver(canvas, rect, (isLight ? SKColors.Black : SKColors.White).WithAlpha((byte)((isLight ? 14 : 28) * hoverGlow)));
        look.DrawOver(canvas, rect, SKColors.Black.WithAlpha((byte)((isLight ? 18 : 44) * pressGlow)));
    }

    /// <summary>Of itself, or where one sees through it, of what it stands on.</summary>
    private bool IsLight(PanelLook look)
    {
        for (var above = ParentElement; above is not null && !look.Fill.IsSolid; above = above.ParentElement)
            if (above is Panel panel) look = panel.Look;
        return look.Fill is { IsSolid: true, IsLight: true };
    }

    private void Glow()
    {
        var (hoverFrom, pressFrom) = (hoverGlow, pressGlow);
        var (hoverTo, pressTo) = (isHovered ? 1 : 0, isHovered && isPressed ? 1 : 0);
        Animate(GlowSeconds, progress =>
        {
            hoverGlow = float.Lerp(hoverFrom, hoverTo, progress);
            pressGlow = float.Lerp(pressFrom, pressTo, progress);
            RedrawAlone();
        }, property: nameof(Glow));
    }
}
