using Quendrix.Game.Core;
using Quendrix.Game.Ground;
using Quendrix.Game.Ground.Older;
using Quendrix.Game.Ui;

namespace Quendrix.Game.Tests.Ground;

public sealed class FlatGroundTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_older_grounds_lead_to_the_same_card(bool isFirst)
    {
        using var game = TestGame.LoggedIn();
        UIManager.inst!.Show(new FlatGroundPopup(isFirst ? new OverviewGroundContent() : new GroundBuilding()));
        game.Pass(1);
        game.Picture($"ground-flat-{isFirst}");
        game.Press(isFirst ? "InsideStadium" : "Stadium");
        game.Pass(1.5f);
        game.Press("Field");
        game.WaitFor("Build level 2");
        game.Pass(1.5f);
        game.Picture($"ground-flat-card-{isFirst}");
        game.Press("panel");
        Assert.False(game.Shows("Build level 2"));
        game.Press("panel");
        Assert.True(game.Shows("Build level 2"));
        game.Press("close", within: "UpgradeBuildingPopup");
        game.Pass(1);
        Assert.False(game.Shows("Build level 2"));
        game.Press("zoom_out");
        game.Pass(1.5f);
        Assert.True(game.Shows(Localize("ParkingLot")) && !game.Shows(Localize("Broadcasting")));

        game.Press("HealthCare");
        game.Pass(1.5f);
        game.Press("Build level 2");
        game.Press(Localize("yes"));
        game.WaitUntil(() => game.Find<BuildingCaption>(CountDown.Write(GroundState.Own.Left)) is not null);
        game.Clock.Advance(TimeSpan.FromDays(1));
        DataManager.Instance.SetServerTime(DataManager.Instance.ServerTime.AddDays(1));
        game.WaitFor($"{Localize("HealthCare")} 2");
    }
}
