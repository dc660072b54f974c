/*
 * Checks that an element is moved to a point of a cubic curve and rotated to the curve's direction
 * there.
 */
using System.Numerics;
using Quendrix.Engine.Layout;
using Quendrix.Game.Core;

namespace Quendrix.Game.Tests.Core;

public class BezierCurveTests
{
    [Fact]
    public void An_element_is_placed_on_the_curve_and_turned_along_it()
    {
        Vector2[] points = [new(0, 0), new(0, 40), new(100, 40), new(100, 0)];
        var icon = new Element();

        BezierCurve.GetPoint(points[0], points[1], points[2], points[3], 0, 0.001f, icon);
        Assert.Equal(Vector2.Zero, icon.Position);
        Assert.Equal(90, icon.Rotation, 0.5f);

        // Halfway, the points weigh 1/8, 3/8, 3/8 and 1/8: x is 37.5 + 12.5 = 50 and y is 15 + 15
        // = 30.
        BezierCurve.GetPoint(points[0], points[1], points[2], points[3], 0.5f, 0.001f, icon);
        Assert.Equal(new Vector2(50, 30), icon.Position);
        Assert.Equal(0, icon.Rotation, 0.5f);
    }
}
