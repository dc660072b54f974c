using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Text;
using Quendrix.Game.Club.Drawing;
using Quendrix.Game.Core;
using Quendrix.Game.Ground.Scene;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Ground;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Reports.Popup;

/// <summary>How many came to a match at home, and what kept others away.</summary>
internal sealed class MatchStadium : Column
{
    private const float Low = 0.2f;

    public MatchStadium(ClubData club, MatchReward reward) : base(8, new Insets(40, 28))
    {
        var picture = new BuildingImage { Place = Place.Fill };
        picture.ShowGround(club.Ground, Shade.Parse(club.GetActiveJerseyData()?.TeamPrimaryColor));
        Children =
        [
            // All the room that the words leave.
            new Panel { Height = 0, Grow = 1, Radius = 24, Fill = Surface.DarkFoot, ClipsChildren = true, Children = [picture] },
            Centered(club.StadiumName, Lettering.Title),
            Centered(Localize("attendance"), Lettering.Note),
            Centered($"{reward.Fans:N0} / {club.StadiumCapacity:N0}", Lettering.Score with { LineHeight = 0.85f }),
            new Meter(26) { Value = (float)reward.Fans / Math.Max(1, club.StadiumCapacity) },
            Centered(NoticeFor(club, reward), Lettering.Body with { Color = Ink.Soft, LineHeight = 0.9f }),
        ];
    }

    private static Label Centered(string text, TextStyle style) => new()
    {
        Text = text, Style = style, Wraps = true, TextAlign = Align.Center, Active = text.Length > 0,
    };

    private static string NoticeFor(ClubData club, MatchReward reward)
    {
        if (reward.Fans >= club.StadiumCapacity) return reward.ActualFans > reward.Fans ? Localize("sold_out") : "";
        var level = club.Ground.GetValueOrDefault(FacilityType.ParkingLot);
        var cars = DataManager.Instance.GroundConfig.ParkingLotFacility.FindLast(lot => lot.Level == level)?.Car ?? double.MaxValue;
        if (cars < reward.ActualFans) return Localize("parking_cap");
        return reward.Fans < Low * club.StadiumCapacity ? Localize("attendance_low") : "";
    }
}
