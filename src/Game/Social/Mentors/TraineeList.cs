using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club;
using Quendrix.Game.Social.Friends;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Social;

namespace Quendrix.Game.Social.Mentors;

/// <summary>Who has come with the manager's invitation, and the way to invite others.</summary>
internal sealed class TraineeList : Column
{
    private readonly Table<FriendDetail> table;
    private readonly Label total = new() { Style = Lettering.Body, SmallestSize = Lettering.Smallest };
    private readonly Label more = new() { Style = Lettering.Note, SmallestSize = Lettering.Smallest, Active = false };

    public TraineeList()
    {
        Grow = 1;
        table = new Table<FriendDetail>(FriendNode.Column, PersonColumns.Level, PersonColumns.ClubLevel, PersonColumns.LastSeen)
        {
            RowHeight = 78, RowClicked = static trainee => IClubComparison.Compare(trainee.ID),
            WhenEmpty = new EmptyNote(Localize("dont_have_trainee"), picture: "friends"),
        };
        Children =
        [
            table,
            new Panel
            {
                Fill = Surface.Foot, Height = 92, Flow = new RowFlow { Spacing = 16, Padding = new Insets(28, 0) },
                Children =
                [
                    new Column { Width = 0, Grow = 1, Children = [total, more] }, new ToTopButton(table.List),
                    new TextButton(Localize("invite_trainee"), static () => UIManager.inst!.Show(new InvitationPopup())) { Icon = "add_person" },
                ],
            },
        ];
    }

    public void Show(List<FriendDetail> trainees, int count, int graduates)
    {
        table.Items = trainees;
        total.Text = Localize("trainee_counts", count, graduates);
        more.Active = count > trainees.Count;
        more.Text = Localize("and_more_people", count - trainees.Count);
    }
}
