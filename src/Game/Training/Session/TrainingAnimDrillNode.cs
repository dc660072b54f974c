using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Training;

namespace Quendrix.Game.Training.Session;

/// <summary>A drill in the line. In the middle its bar fills, and what it has brought rises from it, one gain after the other.</summary>
internal sealed class TrainingAnimDrillNode : Element
{
    private const float minAnimDuration = 2;
    private const float textAnimDuration = 0.5f;
    private const float checkImageDuration = 0.3f;
    private const float fadeOutTextScale = 0.3f;
    private const float yAttributeTextDiffSpace = 55;
    private const float CardHeight = 400;

    private readonly Meter frameBar = new(20);
    private readonly Panel checkImage;
    private readonly RichLabel[] attributesText;

    public TrainingAnimDrillNode(DrillResult result, bool isDoubled)
    {
        Place = Place.Center(640, 700);
        var picture = Drill.Find(result.DrillName) is { } drill ? new DrillPicture(190, drill) : new DrillPicture(190);
        attributesText =
        [
            .. result.AttributeGained.Select(gain => Add(new RichLabel
            {
                Place = Place.Bottom(50, y: CardHeight + 20), Text = GainText.WithIcon(gain), Scale = Vector2.Zero,
                Style = Lettering.Banner with { Color = Ink.Gold }, TextAlign = Align.Center, VerticalAlign = Align.Center,
            })),
        ];
        Add(new Card
        {
            Place = Place.Bottom(CardHeight), Padding = new Insets(36, 28), Spacing = 18,
            Body =
            [
                new Row(align: Align.Center) { Height = 190, Children = [picture] },
                new Label { Text = Localize(result.DrillName), Style = Lettering.Title, TextAlign = Align.Center, SmallestSize = Lettering.Smallest },
                frameBar,
            ],
        });
        if (isDoubled)
        {
            frameBar.BarFill = Ink.Star;
            Add(new DoubledMark(60) { Place = Place.BottomLeft(24, CardHeight - 84, float.NaN, 60) });
        }
        checkImage = Add(new Panel
        {
            Place = Place.BottomRight(-20, CardHeight - 60, 90, 90), Fill = Surface.Green, Radius = 45, Scale = Vector2.Zero,
            Children = [new Image { Place = Place.Center(60, 60), SpriteName = "check" }],
        });
    }

    /// <summary>The time that it stays in the middle.</summary>
    public float Seconds => checkImageDuration + GainSeconds;

    private float GainSeconds => Math.Max(textAnimDuration * attributesText.Length, minAnimDuration);

    public void PlayNodeAnimation(float delay)
    {
        frameBar.Animate(GainSeconds, progress => frameBar.Value = progress, EaseType.linear, delay);
        checkImage.Animate(checkImageDuration, progress => checkImage.Scale = new Vector2(progress), EaseType.easeOutBack, delay + GainSeconds);
        var step = GainSeconds / Math.Max(attributesText.Length, 1);
        for (var i = 0; i < attributesText.Length; i++)
        {
            var text = attributesText[i];
            text.Animate(step, progress => text.Scale = new Vector2(progress), delay: delay + i * step);
            for (var newer = 0; i + newer + 1 < attributesText.Length; newer++) Rise(text, newer, step, delay + (i + newer + 1) * step);
            text.Animate(minAnimDuration, progress => text.Opacity = Math.Min(text.Opacity, 1 - progress), delay: delay + Seconds);
        }
    }

    /// <summary>Makes room for a newer one.</summary>
    private static void Rise(RichLabel text, int newer, float seconds, float delay) => text.Animate(seconds, progress =>
    {
        text.Position = text.Position with { Y = CardHeight + 20 + yAttributeTextDiffSpace * (newer + progress) };
        text.Opacity = Math.Clamp(1 - fadeOutTextScale * (newer - 1 + progress), 0, 1);
    }, delay: delay);
}
