using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Social.Friends;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Social;

namespace Quendrix.Game.Social.Mentors;

/// <summary>Who has brought the manager to the game.</summary>
internal sealed class MentorCard : Column
{
    private readonly FriendNode badge = new() { Active = false };

    public MentorCard() : base(12, new Insets(28, 20)) =>
        Children =
        [
            new Label { Text = Localize("mentor"), Style = Lettering.Heading },
            new Panel { Fill = Surface.Head, Radius = 16, Height = 92, Flow = new RowFlow { Padding = new Insets(24, 0) }, Children = [badge] },
        ];

    public void Show(FriendDetail mentor)
    {
        badge.Active = true;
        badge.Show(mentor);
    }
}
