using Quendrix.Engine.Widgets;
using Quendrix.Game.Ui.Style;

namespace Quendrix.Game.Social.Friends;

/// <summary>Leads back to the beginning of a long list, once that is out of sight.</summary>
internal sealed class ToTopButton : IconButton
{
    public ToTopButton(ScrollView list) : base("up", () => list.VerticalPosition = 1, 56)
    {
        (Weight, Active) = (ButtonWeight.Outlined, false);
        list.Scrolled.Add(_ => Active = list.Offset.Y > 0);
    }
}
