using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using SkiaSharp;

namespace Quendrix.Engine.Motion;

/// <summary>Something that moves for joy and takes no part in anything. Off, it costs nothing.</summary>
public abstract class Effect : Element, IEachFrame
{
    private float age;
    private bool isPlayingOnce;

    protected Effect()
    {
        Place = Place.Fill;
        IgnoresPointer = true;
    }

    /// <summary>Goes on until it is switched off.</summary>
    public bool IsOn
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            Restart();
        }
    }

    /// <summary>Something of it can be seen.</summary>
    public bool IsPlaying => IsOn || isPlayingOnce;

    /// <summary>Seconds that it takes to play once.</summary>
    protected abstract float Length { get; }

    public void PlayOnce()
    {
        isPlayingOnce = true;
        Restart();
    }

    public void EachFrame(float seconds)
    {
        if (!IsPlaying) return;
        age += seconds;
        if (age >= Length) isPlayingOnce = false;
        Redraw();
    }

    protected override void OnHidden()
    {
        isPlayingOnce = false;
        base.OnHidden();
    }

    protected sealed override void Draw(SKCanvas canvas, Vector2 size)
    {
        if (IsPlaying) Draw(canvas, size, age);
    }

    /// <param name="age">Seconds since it began.</param>
    protected abstract void Draw(SKCanvas canvas, Vector2 size, float age);

    /// <summary>From 0 to 1, always the same for a particle and a purpose, so that nothing has to be kept for each.</summary>
    protected static float Chance(int particle, int purpose)
    {
        var mixed = (uint)(particle * 73856093 ^ (purpose + 1) * 19349663) * 2654435761;
        mixed = (mixed ^ mixed >> 15) * 2246822519;
        return ((mixed ^ mixed >> 13) & 0xFFFFFF) / (float)0xFFFFFF;
    }

    private void Restart()
    {
        age = 0;
        Redraw();
    }
}
