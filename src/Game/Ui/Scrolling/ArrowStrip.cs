using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Ui.Scrolling;

/// <summary>Things of about one width side by side. Where there are more beyond an edge, an arrow brings the next one into sight.</summary>
public sealed class ArrowStrip : ScrollView
{
    private const float ArrowSize = 52;

    private readonly IconButton arrowLeft;
    private readonly IconButton arrowRight;
    private int target;

    public ArrowStrip()
    {
        (Horizontal, Vertical, ShowsBars, FadesEdges) = (true, false, false, true);
        arrowLeft = AddArrow("back", anchor: 0, step: -1);
        arrowRight = AddArrow("forward", anchor: 1, step: 1);
        Scrolled.Add(_ => ShowArrows());
    }

    private float LengthOfStep => Content.ActualSize.X / Math.Max(1, Content.Children.Count);

    private IconButton AddArrow(string icon, float anchor, int step) => Add(new IconButton(icon, () => Snap(step), ArrowSize)
    {
        Name = $"strip_{icon}", Place = Place.At(anchor, 0.5f, ArrowSize, ArrowSize, x: anchor == 0 ? 8 : -8), Weight = ButtonWeight.Main, Active = false,
    });

    /// <summary>Presses that follow each other quickly add up.</summary>
    private void Snap(int step)
    {
        var length = LengthOfStep;
        if (!IsOnItsWay) target = (int)MathF.Round(Offset.X / length);
        target = Math.Clamp(target + step, 0, (int)MathF.Ceiling(Range.X / length));
        GlideTo(new Vector2(target * length, 0));
    }

    private void ShowArrows() => (arrowLeft.Active, arrowRight.Active) = (Offset.X > 1, Offset.X < Range.X - 1);
}
