using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Debug;

/// <summary>The box of a popup in which something is tried: it stands at the left, and what can be done with it at the right.</summary>
internal static class Bench
{
    private const float SideWidth = 400;

    public static PopupFrame Of(string title, Element tried, params IReadOnlyList<Element> side)
    {
        (tried.Width, tried.Grow) = (0, 1);
        return new PopupFrame(title, 1400, 1000)
        {
            Padding = default,
            Body =
            [
                new Row(vertical: Align.Stretch)
                {
                    Grow = 1, Children = [tried, new Column(12, new Insets(24, 16)) { Width = SideWidth, Children = [.. side] }],
                },
            ],
        };
    }
}
