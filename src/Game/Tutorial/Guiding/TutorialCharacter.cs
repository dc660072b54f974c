using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using SkiaSharp;

namespace Quendrix.Game.Tutorial.Guiding;

/// <summary>The assistant. She comes in from the side, talks, blinks, points, and is glad when something went well.</summary>
internal sealed class TutorialCharacter : Element
{
    public const float Breadth = 400;

    private const float Tallness = 640;
    private const float HeadAboveMiddle = 182;
    private const float WalkSeconds = 0.35f;
    private const float LettersPerSecond = 22;
    private const float BlinkEvery = 3.4f;
    private const float BlinkSeconds = 0.12f;

    private readonly Image tail = Part("tutor_tail", 330, 160);
    private readonly Element head;
    private readonly Image eyes = Part("tutor_eyes", 250, 216);
    private readonly Image mouth = Part("tutor_mouth", 250, 262);
    private readonly Image arm = Part("tutor_arm", 200, 356);
    private bool isGlad;

    /// <summary>Null while she isn't there.</summary>
    private (Standing Side, float Size)? place;

    public TutorialCharacter()
    {
        IgnoresPointer = true;
        Active = false;
        head = new Element { Place = Joint(260, 290), Children = [tail, Part("tutor_head", 260, 290), eyes, mouth] };
        Children = [Part("tutor_body", 250, 800), head, arm];
    }

    public bool IsInShadow
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            foreach (var part in this.All<Image>()) part.Tint = value ? Shadow : SKColors.White;
        }
    }

    /// <summary>What a figure looks like before the lamps are on.</summary>
    public static SKColor Shadow => 0xFF16241F;

    /// <summary>Her face alone, in the middle of something that hides the rest of her.</summary>
    public void ShowPortrait(float scale)
    {
        Place = Place.Center(Breadth, Tallness, y: -HeadAboveMiddle * scale);
        Scale = new Vector2(scale);
        Active = true;
    }

    /// <summary>She comes in, goes over to another place, or comes nearer.</summary>
    public void Stand(Standing side, float size)
    {
        if (place == (side, size)) return;
        var (from, begin) = place is { } before && before.Side == side ? (0, before.Size) : (1, size);
        (Active, place) = (true, (side, size));
        Animate(WalkSeconds, progress => Show(side, float.Lerp(begin, size, progress), from * (1 - progress)), EaseType.easeOutCubic,
            property: nameof(Stand));
    }

    /// <summary>She walks off on the side where she stands, and sinks from the middle.</summary>
    public void Leave()
    {
        if (place is not var (side, size)) return;
        place = null;
        Animate(WalkSeconds, progress => Show(side, size, progress), EaseType.easeInCubic, end: () => Active = false, property: nameof(Stand));
    }

    /// <param name="isGlad">Something went well.</param>
    public void Talk(string words, bool isGlad)
    {
        this.isGlad = isGlad;
        var seconds = Math.Clamp(words.Length / LettersPerSecond, 0.9f, 2.4f);
        Animate(seconds, progress =>
        {
            ShowMouth(isOpen: isGlad || (int)(progress * seconds * 7) % 2 == 0);
            var swing = MathF.Sin(progress * seconds * 6) * (1 - progress);
            (head.Rotation, tail.Rotation) = (3 * swing, -7 * swing);
            arm.Rotation = isGlad ? -14 * MathF.Abs(MathF.Sin(progress * seconds * 8)) * (1 - progress) : 5 * swing;
        }, EaseType.linear, end: () => ShowMouth(isGlad), property: nameof(Talk));
        OpenEyes();
    }

    protected override void OnShown()
    {
        base.OnShown();
        Blink();
    }

    private static Image Part(string sprite, float x, float y) =>
        new() { SpriteName = sprite, Place = Joint(x, y), Stretched = true, CatchesPointer = false };

    /// <summary>All parts are drawn on the same sheet of 500 by 800, and turn around a joint on it.</summary>
    private static Place Joint(float x, float y) => Place.At(x / 500, 1 - y / 800, Breadth, Tallness);

    /// <param name="way">0 where she stands, 1 out of sight.</param>
    private void Show(Standing side, float size, float way)
    {
        var facing = side == Standing.Left ? -1 : 1;
        var edge = new Vector2(side switch { Standing.Left => 0, Standing.Middle => 0.5f, _ => 1 }, 0);
        Scale = new Vector2(facing, 1) * size;
        var position = side == Standing.Middle
            ? new Vector2(0, -size * (70 + way * Tallness)) : new Vector2(facing * (size * Breadth * (way - 0.5f) + 10), -70 * size);
        Place = new Place(edge, edge, new Vector2(0.5f, 0), position, new Vector2(Breadth, Tallness));
    }

    private void ShowMouth(bool isOpen) => mouth.SpriteName = isOpen ? "tutor_mouth_open" : "tutor_mouth";

    private void OpenEyes() => eyes.SpriteName = isGlad ? "tutor_eyes_glad" : "tutor_eyes";

    private void Blink() => After(BlinkEvery, () =>
    {
        if (!isGlad) eyes.SpriteName = "tutor_eyes_closed";
        After(BlinkSeconds, () =>
        {
            OpenEyes();
            Blink();
        }, nameof(Blink));
    }, nameof(Blink));
}
