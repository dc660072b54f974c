using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;
using SkiaSharp;

namespace Quendrix.Game.Live.Field.Signals;

/// <summary>A large letter that flashes over the field, with two echoes that grow and fade.</summary>
public sealed class LiveMatchFieldScreen : Element, IEachFrame
{
    /// <summary>Its size before it grows, for a field 900 high.</summary>
    private const float LetterSize = 130;
    private const float FieldHeight = 900;

    /// <summary>How far the letter's thick lower side reaches, as a share of its size.</summary>
    private const float Thickness = 0.04f;

    private readonly SKPaint paint = new() { IsAntialias = true };
    private SKColor side;
    private FlashMotion motion = FlashMotion.Wicket;
    private float age = float.PositiveInfinity;

    public LiveMatchFieldScreen()
    {
        Place = Place.Fill;
        IgnoresPointer = true;
    }

    /// <summary>What flashes, or flashed last.</summary>
    public string Text { get; private set; } = "";

    public bool IsPlaying => age < motion.Seconds;

    public void ShowWicket() => ShowText("W", FlashMotion.Wicket, 0xFFA32A20);

    public void ShowBall6() => ShowText("6", FlashMotion.Six, 0xFF5C379E);

    public void ShowBall4() => ShowText("4", FlashMotion.Four, Ink.Green);

    public void EachFrame(float seconds)
    {
        if (!IsPlaying) return;
        age += seconds;
        RedrawAlone();
    }

    protected override void OnHidden()
    {
        age = float.PositiveInfinity;
        base.OnHidden();
    }

    protected override void OnDestroyed()
    {
        paint.Dispose();
        base.OnDestroyed();
    }

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        if (!IsPlaying) return;
        using var font = new SKFont(Stage!.Services.Fonts.Face(FontWeight.Bold)) { Hinting = SKFontHinting.None, Subpixel = true };
        for (var label = motion.Labels.Count - 1; label >= 0; label--)
        {
            var (scale, opacity) = motion.Labels[label].At(age);
            if (opacity <= 0) continue;
            font.Size = LetterSize * scale * size.Y / FieldHeight;
            Draw(canvas, font, new SKPoint(size.X / 2, size.Y / 2 + font.Metrics.CapHeight / 2), opacity, isEcho: label > 0);
        }
    }

    /// <summary>The letter hides its own thick side even while it is nearly gone.</summary>
    private void Draw(SKCanvas canvas, SKFont font, SKPoint place, float opacity, bool isEcho)
    {
        paint.Color = Ink.White.WithAlpha((byte)(255 * opacity));
        if (isEcho)
        {
            canvas.DrawText(Text, place, SKTextAlign.Center, font, paint);
            return;
        }
        var half = font.Size / 2;
        canvas.SaveLayer(new SKRect(place.X - half, place.Y - 2 * half, place.X + half, place.Y + half), paint);
        paint.Color = side;
        canvas.DrawText(Text, place.X, place.Y + font.Size * Thickness, SKTextAlign.Center, font, paint);
        paint.Color = Ink.White;
        canvas.DrawText(Text, place, SKTextAlign.Center, font, paint);
        canvas.Restore();
    }

    private void ShowText(string text, FlashMotion motion, SKColor side)
    {
        (Text, this.motion, this.side, age) = (text, motion, side, 0);
        RedrawAlone();
    }
}
