using Quendrix.Engine.Drawing;
using Quendrix.Engine.Layout;
using Quendrix.Engine.Nodes;
using Quendrix.Engine.Text;
using Quendrix.Game.Club.Drawing;
using Quendrix.Game.Core;
using Quendrix.Game.Ground.Scene;
using Quendrix.Game.Ui.Style;
using Quendrix.Model.Account;
using Quendrix.Model.Ground;
using Quendrix.Model.Reports;

namespace Quendrix.Game.Reports.Popup;

/// <summary>How many came to a match at home, and what kept others away. The ground's picture takes the room that the words leave.</summary>
internal sealed class MatchStadium : Element, IEachFrame
{
    private const float Low = 0.2f;

    /// <summary>Of width to height. In wider places picture and words stand side by side.</summary>
    private const float Wide = 1.6f;

    private readonly Panel picture = new() { Radius = 24, Fill = Surface.DarkFoot, ClipsChildren = true };
    private readonly Column words;
    private bool? isWide;

    public MatchStadium(ClubData club, MatchReward reward)
    {
        var ground = picture.Add(new BuildingImage { Place = Place.Fill });
        ground.ShowGround(club.Ground, Shade.Parse(club.GetActiveJerseyData()?.TeamPrimaryColor));
        words = new Column(8, align: Align.Center)
        {
            Children =
            [
                Centered(club.StadiumName, Lettering.Title),
                Centered(Localize("attendance"), Lettering.Note),
                Centered($"{reward.Fans:N0} / {club.StadiumCapacity:N0}", Lettering.Score with { LineHeight = 0.85f }),
                new Meter(26) { Value = (float)reward.Fans / Math.Max(1, club.StadiumCapacity) },
                Centered(NoticeFor(club, reward), Lettering.Body with { Color = Ink.Soft, LineHeight = 0.9f }),
            ],
        };
        Children = [picture, words];
        Arrange(isWide: false);
    }

    public void EachFrame(float seconds) => Arrange(ActualSize.X > Wide * ActualSize.Y);

    private void Arrange(bool isWide)
    {
        if (this.isWide == isWide) return;
        this.isWide = isWide;
        Flow = isWide ? new RowFlow { Spacing = 36, Padding = new Insets(36, 24), Vertical = Align.Stretch }
            : new ColumnFlow { Spacing = 20, Padding = new Insets(36, 28) };
        (picture.Width, picture.Height, picture.Grow) = isWide ? (0f, float.NaN, 3f) : (float.NaN, 0f, 1f);
        (words.Width, words.Grow) = isWide ? (0f, 2f) : (float.NaN, 0f);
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
