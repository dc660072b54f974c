using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Input;
using SkiaSharp;

namespace Quendrix.Engine.Widgets;

/// <summary>Sets a number by pulling a knob, by a press on its track or by the arrow keys.</summary>
public class Slider : Control, IDragHandler, IKeyHandler
{
    private const float KeySteps = 20;
    private const float TrackHeight = 12;
    private const float KnobSize = 40;

    private static readonly PanelLook Track = new() { Fill = new SKColor(0xFFC9D2CE), Radius = 6 };

    /// <summary>The track up to the knob.</summary>
    private static readonly PanelLook Done = new() { Fill = new SKColor(0xFF00A832), Radius = 6 };

    private static readonly PanelLook Knob = new() { Fill = SKColors.White, Radius = 20, Shadow = new Shadow(0x66000000, 3, 8) };

    private float wanted;

    public Slider()
    {
        Sound = "";
        Radius = 16;
    }

    /// <summary>Told each real change, also one made by code.</summary>
    public Handlers<Action<float>> Changed { get; } = [];

    public float Min { get; set; }

    public float Max { get; set; } = 1;

    public bool WholeNumbers { get; set; }

    public float Value
    {
        get => Fit(wanted);
        set
        {
            if (Fit(value) == Value) return;
            SetSilently(value);
            Changed.Tell(this, handler => handler(Value));
        }
    }

    /// <summary>A press on the middle of the knob changes nothing.</summary>
    protected virtual float KnobWidth => KnobSize;

    private float Share => Max > Min ? (Value - Min) / (Max - Min) : 0;

    public void SetSilently(float value)
    {
        wanted = value;
        Redraw();
    }

    public override void Pressed(PointerEvent pointer)
    {
        base.Pressed(pointer);
        Follow(pointer);
    }

    public void Dragged(PointerEvent pointer) => Follow(pointer);

    public bool KeyPressed(KeyPress press)
    {
        if (!AcceptsInput) return false;
        var step = WholeNumbers ? 1 : (Max - Min) / KeySteps;
        switch (press.Key)
        {
            case Key.Left: Value -= step; break;
            case Key.Right: Value += step; break;
            case Key.Home: Value = Min; break;
            case Key.End: Value = Max; break;
            default: return false;
        }
        return true;
    }

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        var top = (size.Y - TrackHeight) / 2;
        var left = Share * (size.X - KnobSize);
        Draw(canvas, Track, SKRect.Create(0, top, size.X, TrackHeight));
        Draw(canvas, Done, SKRect.Create(0, top, left + KnobSize / 2, TrackHeight));
        var knob = SKRect.Create(left, (size.Y - KnobSize) / 2, KnobSize, KnobSize);
        Draw(canvas, Knob, knob);
        DrawGlow(canvas, Knob, knob);
    }

    private float Fit(float value)
    {
        var inside = Math.Clamp(value, Min, Math.Max(Min, Max));
        return WholeNumbers ? MathF.Round(inside) : inside;
    }

    private void Follow(PointerEvent pointer)
    {
        if (!AcceptsInput || ToLocal(pointer.WorldPosition) is not { } local) return;
        var share = Math.Clamp((local.X - LocalRect.X - KnobWidth / 2) / Math.Max(1, ActualSize.X - KnobWidth), 0, 1);
        Value = Min + share * (Max - Min);
    }
}
