using Quendrix.Model.Players;

namespace Quendrix.Server.Tests.Players;

public class QualityUtilTests
{
    // 12 ability is a percentage point; a star is 20 of them, and starts one early.
    [Theory]
    [InlineData(1, -50, 1)]
    [InlineData(1, 228, 1)]
    [InlineData(1, 229, 2)]
    [InlineData(1, 468, 2)]
    [InlineData(1, 469, 3)]
    [InlineData(1, 5000, 9)]
    [InlineData(3, 469, 2)]
    [InlineData(3, 589, 3)]
    public void Stars_go_by_ability_and_club_level(int clubLevel, float ability, int stars) =>
        Assert.Equal(stars, new QualityUtil(600, 5, 20, clubLevel).GetStarFromCA(ability));

    [Fact]
    public void Percent_leads_back_to_ability_and_groups_to_the_whole()
    {
        var quality = new QualityUtil(600, 5, 20, ClubLevel: 4);
        Assert.Equal(35, quality.GetCAPercentValue(600));
        Assert.Equal(600, quality.GetCAFromPercent(35));

        var groups = QualityUtil.AttributeGrouping(new() { ["Diving"] = 150, ["Bowling"] = 50, ["Speed"] = 7 });
        Assert.Equal((0, 200, 7), groups);
        Assert.Equal(35, quality.GetStatPercentPerGroup(groups.fielding));
    }
}
