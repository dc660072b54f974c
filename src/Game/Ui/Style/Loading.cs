using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;

namespace Quendrix.Game.Ui.Style;

/// <summary>Stands where contents are on their way.</summary>
public sealed class Loading : Row
{
    public Loading() : base(align: Align.Center)
    {
        Grow = 1;
        Add(new Spinner());
    }
}
