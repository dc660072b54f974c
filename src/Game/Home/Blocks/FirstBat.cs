using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Game.Ui.Hints;

namespace Quendrix.Game.Home.Blocks;

/// <summary>Stands beside the side that batted first.</summary>
internal sealed class FirstBat : Image, IExplained
{
    /// <param name="isSeen">The other side keeps as much room free.</param>
    public FirstBat(bool isSeen)
    {
        (Size, SpriteName) = (new(28), "roles_bt");
        (Opacity, IgnoresPointer) = (isSeen ? 1 : 0, !isSeen);
    }

    public Element Explain() => HintBubble.Text(Localize("batted_first"));
}
