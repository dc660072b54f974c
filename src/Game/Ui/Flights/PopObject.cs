using System.Numerics;
using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Motion;
using Quendrix.Engine.Text;
using Quendrix.Game.Core;
using Quendrix.Game.Ui.Style;
using static Quendrix.Game.Ui.Motion.AnimTween;

namespace Quendrix.Game.Ui.Flights;

/// <summary>An icon that pops up once and is gone after that.</summary>
internal sealed class PopObject : Element
{
    private const float IconSize = 76;

    private readonly UIManager.IconType type;
    private readonly Image icon;
    private readonly Panel texts;

    public PopObject(UIManager.IconType type, string name, string number)
    {
        this.type = type;
        Size = new Vector2(IconSize);
        IgnoresPointer = true;
        Add(icon = new Image { Place = Place.Fill, SpriteName = type.SpriteName(isOutlined: true) });
        // It rises over white cards and dark ground alike.
        Add(texts = new Panel
        {
            Fill = Surface.DarkFoot, Radius = 22, Flow = new RowFlow { Spacing = 8, Padding = new Insets(18, 4) }, Active = name.Length + number.Length > 0,
            Place = Place.At(1, 0.5f, float.NaN, float.NaN) with { Pivot = new Vector2(0, 0.5f), Position = new Vector2(10, 0) },
            Children = [TextOf(name), TextOf(number)],
        });
    }

    /// <summary>Rises by its own height, seen and gone in a moment.</summary>
    public void Pop(Element from, float seconds)
    {
        var start = from.WorldRect.Center;
        ValueTo(this, 0, 1, seconds, EaseType.easeOutCirc, progress =>
        {
            Opacity = Math.Min(1, 10 * Math.Min(progress, 1 - progress));
            Rise(start, progress);
        }, Destroy);
    }

    public void PopAndFly(Element from, Element to, float popSeconds, float fadeSeconds, float flySeconds)
    {
        var start = from.WorldRect.Center;
        ValueTo(this, 0, 1, popSeconds, EaseType.easeOutCirc, progress => Rise(start, progress), Fade);

        void Fade() => ValueTo(texts, 1, 0, fadeSeconds, EaseType.easeOutCirc, opacity => texts.Opacity = opacity, Fly);

        void Fly()
        {
            icon.SpriteName = type.SpriteName();
            var (top, middle) = (WorldPosition, (to.WorldRect.Center - WorldPosition).Length() / 2);
            var way = Vector2.Normalize(to.WorldRect.Center - start);
            var swing = new Vector2(-way.Y, way.X) * middle;
            ValueTo(this, 0, 1, flySeconds, EaseType.easeInOutSine, progress =>
            {
                var end = to.WorldRect.Center;
                WorldPosition = BezierCurve.GetPoint(top, start + swing, end - swing, end, SliceOneTime(0, 0.8f, progress));
                Scale = new Vector2(1 + SliceOneTime(0.9f, 1, progress) / 5);
            }, Destroy);
        }
    }

    private static Label TextOf(string text) =>
        new() { Text = text, Style = Lettering.Strong with { Color = Ink.White }, Active = text.Length > 0 };

    private void Rise(Vector2 start, float progress) => WorldPosition = start + new Vector2(0, IconSize * progress);
}
