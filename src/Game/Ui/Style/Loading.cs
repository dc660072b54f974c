using Quendrix.Engine.Layout;
using Quendrix.Engine.Widgets;

namespace Quendrix.Game.Ui.Style;

/// <summary>Stands where contents are on their way.</summary>
public sealed class Loading : Element
{
    public Loading()
    {
        Place = Place.Fill;
        Grow = 1;
        Add(new Spinner { Place = Place.Center(72, 72) });
    }
}
