using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;
using SkiaSharp;

namespace Quendrix.Game.Tutorial.Guiding;

/// <summary>What the assistant says, in a few words, and perhaps buttons for the answers.</summary>
internal sealed class TutorialMessage : Panel
{
    public const float Breadth = 500;

    private readonly Column answers = new(12);
    private readonly RichLabel text = new() { Style = Lettering.Title with { Size = 32 }, Wraps = true };

    public TutorialMessage()
    {
        (Fill, Radius, Shadow, Active, CatchesPointer) = (SKColors.White, 28, Surface.PopupShadow, false, false);
        Place = Place.Center(Breadth, float.NaN);
        Flow = new ColumnFlow { Spacing = 20, Padding = new Insets(32, 26) };
        Add(text);
        Add(answers);
    }

    /// <summary>What most players say; null while nothing is asked.</summary>
    public TextButton? Answer => answers.First<TextButton>(includeHidden: false);

    /// <summary>Where the tail's tip is, from the bubble's upper left corner, y down.</summary>
    public Vector2 Tip
    {
        get;
        set => Change(ref field, value);
    }

    public void Say(string words, Answer[] answers)
    {
        text.Text = words;
        this.answers.DestroyChildren();
        this.answers.Active = answers.Length > 0;
        foreach (var answer in answers)
            this.answers.Add(new TextButton(answer.Text, answer.Given)
            {
                Height = 68, Weight = answer == answers[0] ? ButtonWeight.Main : ButtonWeight.Outlined,
            });
        Active = true;
        Animate(0.25f, progress => Scale = new Vector2(0.8f + 0.2f * progress), EaseType.easeOutBack, property: nameof(Say));
    }

    protected override void Draw(SKCanvas canvas, Vector2 size)
    {
        base.Draw(canvas, size);
        using var shape = new SKPathBuilder();
        var foot = Vector2.Clamp(Tip, new Vector2(2), size - new Vector2(2));
        var side = Tip.Y > size.Y ? new Vector2(22, 0) : new Vector2(0, 22);
        shape.MoveTo(foot.X - side.X, foot.Y - side.Y);
        shape.LineTo(Tip.X, Tip.Y);
        shape.LineTo(foot.X + side.X, foot.Y + side.Y);
        shape.Close();
        using var tail = shape.Detach();
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White };
        canvas.DrawPath(tail, paint);
    }
}
