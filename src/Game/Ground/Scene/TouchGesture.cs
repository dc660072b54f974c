using Quendrix.Engine.Input;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Widgets;

namespace Quendrix.Game.Ground.Scene;

/// <summary>Tells what fingers do: tap, drag, pinch, spread. The mouse with its button held is a finger too.</summary>
public sealed class TouchGesture : Node
{
    /// <summary>What lasts longer than this is held, not tapped.</summary>
    private const float holdTime = 0.3f;

    private float touchTime;

    /// <summary>How many fingers the gesture began with. What is left of two isn't a tap.</summary>
    private int preNumFinger;

    public enum ACTION
    {
        NONE,
        TAP,
        DRAG,
        PINCH,
        SPREAD,
        PRESS,
    }

    /// <summary>What was recognised last.</summary>
    public ACTION action { get; private set; }

    public Handlers<Action> OnTap { get; } = [];

    public Handlers<Action<Touch>> OnDrag { get; } = [];

    /// <summary>Told how many pixels the fingers came closer, as a negative number.</summary>
    public Handlers<Action<float>> OnPinch { get; } = [];

    /// <summary>Told how many pixels the fingers moved apart.</summary>
    public Handlers<Action<float>> OnSpread { get; } = [];

    /// <summary>Looks at the fingers once in each frame.</summary>
    public void UpdateTouch(IReadOnlyList<Touch> touches, float seconds)
    {
        if (touches.Count == 1) Follow(touches[0], seconds);
        else if (touches.Count > 1) Follow(touches[0], touches[1]);
    }

    /// <summary>A change of the distance between two fingers, or what the wheel makes of itself.</summary>
    public void ChangeDistance(float pixels)
    {
        if (pixels == 0) return;
        action = pixels > 0 ? ACTION.SPREAD : ACTION.PINCH;
        (pixels > 0 ? OnSpread : OnPinch).Tell(this, handler => handler(pixels));
    }

    private void Follow(Touch touch, float seconds)
    {
        switch (touch.Phase)
        {
            case TouchPhase.Began:
                (action, touchTime, preNumFinger) = (ACTION.NONE, 0, 1);
                break;
            case TouchPhase.Moved:
                action = ACTION.DRAG;
                touchTime += seconds;
                OnDrag.Tell(this, handler => handler(touch));
                break;
            case TouchPhase.Stationary:
                touchTime += seconds;
                break;
            case TouchPhase.Ended:
                if (preNumFinger == 1) End();
                touchTime = 0;
                break;
        }
    }

    private void End()
    {
        if (action == ACTION.DRAG) action = ACTION.NONE;
        else if (action == ACTION.NONE)
        {
            action = touchTime < holdTime ? ACTION.TAP : ACTION.PRESS;
            if (action == ACTION.TAP) OnTap.Tell(this, static handler => handler());
        }
    }

    private void Follow(Touch first, Touch second)
    {
        if (first.Phase == TouchPhase.Began || second.Phase == TouchPhase.Began) (action, touchTime, preNumFinger) = (ACTION.NONE, 0, 2);
        if (first.Phase == TouchPhase.Ended || second.Phase == TouchPhase.Ended) (action, touchTime) = (ACTION.NONE, 0);
        if (first.Phase != TouchPhase.Moved && second.Phase != TouchPhase.Moved) return;
        var before = (first.Position - first.Delta - (second.Position - second.Delta)).Length();
        ChangeDistance((first.Position - second.Position).Length() - before);
    }
}
