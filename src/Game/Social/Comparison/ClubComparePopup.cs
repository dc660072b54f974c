using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Chat;
using Quendrix.Game.Chat.Talks;
using Quendrix.Game.Services;
using Quendrix.Game.Social.Friends;
using Quendrix.Game.Ui;
using Quendrix.Game.Ui.Pages;
using Quendrix.Game.Ui.Popups;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Social;

namespace Quendrix.Game.Social.Comparison;

/// <summary>The manager's club and another one side by side: what they have, what they have won, and who plays there.</summary>
public sealed class ClubComparePopup : BasePopup
{
    private readonly Guid awayClubID;
    private readonly RequestButton friendButton = new();

    public ClubComparePopup(ClubCompareData homeClub, Guid awayClubID, ClubCompareData awayClub)
    {
        this.awayClubID = awayClubID;
        var tabs = new TabPages(
            (Localize("overview"), () => new OverviewClubCompareContent(homeClub, awayClub)),
            (Localize("shelf"), () => new ShelfClubCompareContent(homeClub, awayClub)),
            (Localize("squad"), () => new SquadClubCompareContent(awayClubID, awayClub)));
        var legend = new Row(16)
        {
            Children =
            [
                new Panel { Fill = Surface.Green, Radius = 8, Width = 44, Height = 24 },
                new Label { Text = Localize("better_club"), Style = Lettering.Note },
            ],
        };
        tabs.Tabs.Changed.Add(tab => legend.Active = tab == 0);
        Frame = new PopupFrame(width: 1440)
        {
            Highest = 1500,
            Padding = default,
            Banner = new VersusHead(homeClub, awayClub),
            Body = [tabs],
            Foot =
            [
                legend, new Gap(), friendButton,
                new TextButton(Localize("write_friend"), Write)
                {
                    Icon = "chat", Weight = ButtonWeight.Outlined, Active = ChatTalks.Instance.IsThere(awayClubID),
                },
                new TextButton(Localize("visit_ground_of"), VisitGround),
            ],
        };
        SentRequests.Instance.Set(awayClubID, awayClub.RequstingFriend);
        friendButton.Show(awayClubID);
    }

    public override void Activate()
    {
        base.Activate();
        AnalyticManager.Instance.Report(AnalyticEventID.Popup_ClubCompare, ("page", (object?)IPageMenu.Current?.CurrentPage));
    }

    /// <summary>
    /// What it was opened from, as a match report, would cover the chat and the ground. News that came before the match may lie below, unread.
    /// </summary>
    private void Write()
    {
        UIManager.inst!.DespawnAllPopup(sparesWork: true);
        ChatButton.WriteTo(awayClubID);
    }

    private void VisitGround()
    {
        UIManager.inst!.DespawnAllPopup(sparesWork: true);
        IPageMenu.Current!.OpenPage(Page.VisitGround, subject: awayClubID);
    }
}
