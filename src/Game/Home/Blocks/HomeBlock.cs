using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Home.Blocks;

/// <summary>A card that shows one thing at a time: that its contents are on their way, the contents, or why there are none.</summary>
public abstract class HomeBlock : Card
{
    private readonly Column content = new() { Grow = 1 };

    protected HomeBlock()
    {
        Accent = ColorPalette.MatchType.league;
        Body = [content];
        Show(new Loading());
    }

    protected void Show(Element shown)
    {
        content.DestroyChildren();
        content.Add(shown).Grow = 1;
    }
}
