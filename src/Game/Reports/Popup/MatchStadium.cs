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

    public MatchStadium(ClubData club, MatchReward reward) : base(24, new Insets(60, 48), Align.Start, Align.Center)
    {
        var picture = new BuildingImage { Place = Place.Fill };
        picture.ShowGround(club.Ground, Shade.Parse(club.GetActiveJerseyData()?.TeamPrimaryColor));
        var share = (float)reward.Fans / Math.Max(1, club.StadiumCapacity);
        Children =
        [
            new Panel { Width = 720, Height = 360, Radius = 24, Fill = Surface.DarkFoot, ClipsChildren = true, Children = [picture] },
            new Label { Text = club.StadiumName, Style = Lettering.Title },
            new Label { Text = Localize("attendance"), Style = Lettering.Note },
            new Label { Text = $"{reward.Fans:N0} / {club.StadiumCapacity:N0}", Style = Lettering.Score },
            new Meter(26) { Value = share, Width = 720 },
            new Label { Text = NoticeFor(club, reward, share), Style = Lettering.Body with { Color = Ink.Soft }, Wraps = true, TextAlign = Align.Center },
        ];
    }

    private static string NoticeFor(ClubData club, MatchReward reward, float share)
    {
        var level = club.Ground.GetValueOrDefault(FacilityType.ParkingLot);
        var cars = DataManager.Instance.GroundConfig.ParkingLotFacility.FindLast(lot => lot.Level == level)?.Car ?? double.MaxValue;
        if (cars < reward.ActualFans && cars < club.StadiumCapacity) return Localize("parking_cap");
        return share < Low ? Localize("attendance_low") : "";
    }
}
