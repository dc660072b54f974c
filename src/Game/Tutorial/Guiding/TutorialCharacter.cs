using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;

namespace Quendrix.Game.Tutorial.Guiding;

/// <summary>The assistant. She comes in from the side, talks, blinks, points, and is glad when something went well.</summary>
internal sealed class TutorialCharacter : Element
{
    public const float Breadth = 400;

    private const float Tallness = 640;
    private const float HeadAboveMiddle = 182;
    private const float InSeconds = 0.35f;
    private const float LettersPerSecond = 22;
    private const float BlinkEvery = 3.4f;

    private readonly Image tail = Part("tutor_tail", 330, 160);
    private readonly Element head;
    private readonly Image eyes = Part("tutor_eyes", 250, 216);
    private readonly Image gladEyes = Part("tutor_eyes_glad", 250, 216);
    private readonly Image mouth = Part("tutor_mouth", 250, 262);
    private readonly Image openMouth = Part("tutor_mouth_open", 250, 262);
    private readonly Image arm = Part("tutor_arm", 200, 356);
    private bool isGlad;

    public TutorialCharacter()
    {
        IgnoresPointer = true;
        Active = false;
        head = new Element { Place = Joint(260, 290), Children = [tail, Part("tutor_head", 260, 290), eyes, gladEyes, mouth, openMouth] };
        Children = [Part("tutor_body", 250, 800), head, arm];
        ShowFace();
    }

    private bool IsLeft { get; set; }

    /// <summary>Her face alone, in the middle of something that hides the rest of her.</summary>
    public void ShowPortrait(float scale)
    {
        Place = Place.Center(Breadth, Tallness, y: -HeadAboveMiddle * scale);
        Scale = new Vector2(scale);
        Active = true;
    }

    /// <summary>She comes in, or goes over to the other side.</summary>
    public void Stand(bool isLeft)
    {
        if (Active && IsLeft == isLeft) return;
        (Active, IsLeft) = (true, isLeft);
        var side = isLeft ? -1 : 1;
        Scale = new Vector2(side, 1);
        var edge = isLeft ? 0f : 1f;
        Animate(InSeconds, progress => Place = new Place(new Vector2(edge, 0), new Vector2(edge, 0), new Vector2(0.5f, 0),
            new Vector2(side * (Breadth * (1 - progress) - Breadth / 2 + 10), -70), new Vector2(Breadth, Tallness)), EaseType.easeOutCubic,
                property: nameof(Stand));
    }

    /// <param name="isGlad">Something went well.</param>
    public void Talk(string words, bool isGlad)
    {
        this.isGlad = isGlad;
        var seconds = Math.Clamp(words.Length / LettersPerSecond, 0.9f, 2.4f);
        Animate(seconds, progress =>
        {
            var beat = (int)(progress * seconds * 7) % 2 == 0;
            (openMouth.Active, mouth.Active) = (beat || isGlad, !beat && !isGlad);
            var swing = MathF.Sin(progress * seconds * 6) * (1 - progress);
            (head.Rotation, tail.Rotation) = (3 * swing, -7 * swing);
            arm.Rotation = isGlad ? -14 * MathF.Abs(MathF.Sin(progress * seconds * 8)) * (1 - progress) : 5 * swing;
        }, EaseType.linear, end: ShowFace, property: nameof(Talk));
        ShowFace();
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

    private void ShowFace() => (eyes.Active, gladEyes.Active, mouth.Active, openMouth.Active) = (!isGlad, isGlad, !isGlad, isGlad);

    private void Blink() => After(BlinkEvery, () =>
    {
        eyes.Active = false;
        After(0.12f, () =>
        {
            eyes.Active = !isGlad;
            Blink();
        }, nameof(Blink));
    }, nameof(Blink));
}
